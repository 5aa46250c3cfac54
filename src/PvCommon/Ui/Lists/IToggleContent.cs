namespace PvCommon.UI.Controls;

/// <summary>An item view that shows whether its element is selected.</summary>
public interface IToggleContent
{
    bool IsOn { get; set; }
}
