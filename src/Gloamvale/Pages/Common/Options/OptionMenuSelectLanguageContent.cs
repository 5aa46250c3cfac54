namespace Pelvane.Gloamvale.Pages;

/// <summary>A language with a tick while its model is the chosen one. Whoever fills the list moves the choice on a click.</summary>
public sealed class OptionMenuSelectLanguageContent : CommonButton<OptionMenuSelectLanguageContentModel>
{
    public OptionMenuSelectLanguageContent(RowFrame frame)
    {
        var tick = frame.AddSign("Images/UI/icon_check");
        Show(() => Model.Label, frame.Label);
        Show(() => Model.IsSelected, isSelected => tick.Enabled = isSelected);
    }
}
