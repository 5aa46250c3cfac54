namespace Pelvane.Gloamvale;

/// <summary>Shows a picture with words in it, on the image beside it.</summary>
public sealed class LocalizationImage(LocalizationObjectSprite sprites) : LocalizationBase
{
    public void Invalidate(LanguageCode languageCode) => Object.GetComponent<Image>()?.Sprite = sprites.GetKeyValues()[languageCode];

    protected override void OnLanguageCodeChanged(LanguageCode languageCode) => Invalidate(languageCode);
}
