namespace Pelvane.Gloamvale.Pages;

public sealed record LanguageSelectionContentModel(LanguageMaster LanguageMaster)
{
    /// <summary>What the language calls itself.</summary>
    public string Label => LanguageMaster.Name;
}
