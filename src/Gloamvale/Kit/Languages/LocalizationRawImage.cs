using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Shows a whole texture with words in it, on the image beside it.</summary>
public sealed class LocalizationRawImage(LocalizationObject<Texture> textures) : LocalizationBase
{
    protected override void OnLanguageCodeChanged(LanguageCode languageCode) => Object.GetComponent<RawImage>()?.Texture = textures[languageCode];
}
