namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>Which of the tamed monsters are let out on the field.</summary>
public enum RanchEnemyType
{
    Beast = 0,
    DemiHuman = 1,
    Inorganic = 2,
    Slime = 3,

    /// <summary>Dragons, plants and devils.</summary>
    Other = 4,
    Favorite = 5,
}
