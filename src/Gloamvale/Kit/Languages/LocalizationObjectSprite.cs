/*
 * Gives LocalizationImage a sprite per language; an undefined language yields Ja.
 */
namespace Pelvane.Gloamvale;

public sealed record LocalizationObjectSprite(Sprite? Ja, Sprite? En, Sprite? Zht) : LocalizationObject<Sprite?>(Ja, En, Zht);
