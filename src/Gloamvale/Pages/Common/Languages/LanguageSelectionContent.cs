using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages;

/// <summary>A language, with a tick while it is chosen.</summary>
public sealed class LanguageSelectionContent : CommonButton<LanguageSelectionContentModel>, IToggleContent
{
    private readonly Image _selectedIconImage;

    public LanguageSelectionContent(RowFrame frame)
    {
        Show(() => Model.Label, frame.Label);
        _selectedIconImage = frame.AddSign("Images/UI/icon_check");
        IsOn = false;
    }

    public bool IsOn
    {
        get => _selectedIconImage.Enabled;
        set => _selectedIconImage.Enabled = value;
    }
}
