namespace Pelvane.Gloamvale;

public enum CharacterInterruptionDataType
{
    PlayerInterruptionData = 1,
    EnemyInterruptionData = 2,
}
