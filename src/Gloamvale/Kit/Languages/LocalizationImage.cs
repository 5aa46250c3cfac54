using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Shows a picture with words in it, on the image beside it.</summary>
public sealed class LocalizationImage(LocalizationObject<Sprite> sprites) : LocalizationBase
{
    protected override void OnLanguageCodeChanged(LanguageCode languageCode) => Object.GetComponent<Image>()?.Sprite = sprites[languageCode];
}
