using System.Collections;

namespace InGame;

/// <summary>The bomb that the player carries goes off.</summary>
public sealed class ActPlayerSelfDestruction(Player player) : ActPlayerBase(player)
{
    private readonly int _playerBlastDamageTypeMasterValue =
        player.TryGetStatusOne(StatusType.TimeBomb)?.SafeGetValue(1, 0) ?? 0;

    public override PlayerActRecord ToPlayerActRecord() => PlayerActRecord.Discard;

    protected override IEnumerator Run(MainSystem sys)
    {
        Player.RemoveStatus(StatusType.TimeBomb);
        var skill = new Skill(SkillType.SelfDestruction, [_playerBlastDamageTypeMasterValue]);
        var owner = new SkillOwner(SkillOwnerType.PlayerSelfDestruction, SkillType.SelfDestruction);
        yield return new SkillSelfDestruction(skill, owner).Use(Player, sys);
    }
}
