/*
 * Numbers the attack motions implicitly from 0, so inserting a member shifts those after it.
 */
namespace Pelvane.Gloamvale;

public enum EnemyAttackMotionType
{
    Goblin_Knight,
    Slime_Fairy,
    Succuba,
    DarkElf,
    Mimic,
    Dragon,
    Samurai,
    Boss,
    BlizzardKnight,
    Plant,
    UnionSlime,
}
