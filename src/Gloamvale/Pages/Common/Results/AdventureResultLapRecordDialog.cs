/*
 * Adds a golden close button to the lap time window, whose layout and content come from the base
 * class.
 */
namespace Pelvane.Gloamvale;

/// <summary>Shows how long each floor took.</summary>
public sealed class AdventureResultLapRecordDialog : AdventureResultLapRecordDialogBase<AdventureResultLapRecordDialogModel>
{
    public AdventureResultLapRecordDialog(DialogFrame frame)
        : base(frame) => frame.AddCloseButton(Close, look: ButtonLook.Golden);
}
