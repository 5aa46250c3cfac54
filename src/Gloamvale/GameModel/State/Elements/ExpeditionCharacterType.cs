/*
 * The order sets the numbers, so Player is 0, the default in a new ExpeditionCharacter.
 */
namespace Pelvane.Gloamvale;

public enum ExpeditionCharacterType
{
    Player,
    Npc1,
    Npc2,
}
