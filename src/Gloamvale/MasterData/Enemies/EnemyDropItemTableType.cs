namespace Pelvane.Gloamvale;

public enum EnemyDropItemTableType
{
    /// <summary>The enemy has its own table.</summary>
    EnemyDropItemMaster,
    /// <summary>A floor lends its item table.</summary>
    FloorItemMaster,
}
