namespace Pelvane.Gloamvale;

public enum EnemyType
{
    None,
    Beast,
    Inorganic,
    DemiHuman,
    Dragon,
    Slime,
    Plant,
    Devil,
}
