namespace Pelvane.Gloamvale;

/// <summary>Shows a whole texture with words in it, on the image beside it.</summary>
public sealed class LocalizationRawImage(LocalizationObjectTexture textures) : LocalizationBase
{
    public void Invalidate(LanguageCode languageCode) => Object.GetComponent<RawImage>()?.Texture = textures.GetKeyValues()[languageCode];

    protected override void OnLanguageCodeChanged(LanguageCode languageCode) => Invalidate(languageCode);
}
