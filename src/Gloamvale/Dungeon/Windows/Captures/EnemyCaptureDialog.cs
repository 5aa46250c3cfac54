namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Tells that a monster has taken to the player.</summary>
public sealed class EnemyCaptureDialog : DialogBase<EnemyCaptureDialogModel>
{
    public EnemyCaptureDialog(DialogFrame frame)
    {
        var picture = frame.Medallion;
        Show(() => Model.Enemy.ImageId, id => picture.SetGalleryThumbnailImage(id));
        Show(
            () => string.Format(
                null, Model.IsTamed ? TermDefinition.DungeonPage.EnemyCaptureOnAcceptance : TermDefinition.DungeonPage.EnemyCaptureOnReject, Model.Enemy.Name),
            frame.AddText(alignment: Alignment.UpperCenter));
        HoldBack(frame.AddCloseButton(Close, look: ButtonLook.Golden).UIButton);
    }
}
