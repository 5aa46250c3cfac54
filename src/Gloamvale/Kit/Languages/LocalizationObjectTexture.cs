/*
 * Gives LocalizationRawImage a texture per language; an undefined language yields Ja.
 */
namespace Pelvane.Gloamvale;

public sealed record LocalizationObjectTexture(Texture? Ja, Texture? En, Texture? Zht) : LocalizationObject<Texture?>(Ja, En, Zht);
