namespace InGame;

public static class NpcFactory
{
    /// <param name="imageId">The number of the sprite among those of the friendly.</param>
    /// <param name="name">What players read.</param>
    /// <param name="loc">Where the character stands.</param>
    /// <param name="enemyMaster">Lends the character its numbers.</param>
    /// <param name="settingMaster">The numbers that rule the dungeons.</param>
    public static Npc Create(int imageId, string name, Loc loc, EnemyMaster enemyMaster, GameSettingMasterDungeon settingMaster) => new(
        name,
        EnemyFactory.CreateData(enemyMaster, loc, StrategyType.Npc),
        enemyMaster,
        settingMaster,
        SSCharacter.Create(CharacterType.Npc, imageId));
}
