using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages;

/// <summary>One language of several, of which one is chosen.</summary>
public sealed partial class OptionMenuSelectLanguageContentModel : BindableBase
{
    public OptionMenuSelectLanguageContentModel(LanguageMaster languageMaster, bool isSelected) =>
        (LanguageMaster, IsSelected) = (languageMaster, isSelected);

    public LanguageMaster LanguageMaster { get; }

    public string Label => LanguageMaster.Name;

    [BindableProperty] public partial bool IsSelected { get; set; }
}
