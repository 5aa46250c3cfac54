using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>An item turns out to be a monster.</summary>
public sealed class ActPlayerEncounterMimic(Player player, FieldItemContentModel fieldItemMimic) : ActPlayerBase(player)
{
    private readonly Dir _playerDir = player.Dir;

    public override PlayerActRecord ToPlayerActRecord() => new(PlayerActType.EncounterMimic, _playerDir, fieldItemMimic.Item.Id);

    protected override IEnumerator Run(MainSystem sys)
    {
        sys.RemoveFieldItem(fieldItemMimic);
        if (FindMimicPlaceLoc(sys) is { } loc)
        {
            yield return EncounterMimicInternal(fieldItemMimic.Item.GetMimicEnemyId(), loc, sys);
        }
        else
        {
            sys.Message(TermDefinition.DungeonPage.ActPlayerEncounterMimic_PlacementFailed);
        }
    }

    /// <summary>Its own cell, or one beside a player who stands on it.</summary>
    private Loc? FindMimicPlaceLoc(MainSystem sys)
    {
        var loc = fieldItemMimic.Loc;
        Loc[] candidates = loc == Player.Loc ? loc.Neighbors().InplaceShuffle(sys.Random) : [loc];
        var index = Array.FindIndex(candidates, candidate => sys.CanPlaceCharacter(candidate, disallowWaterCell: true));
        return index < 0 ? null : candidates[index];
    }

    private IEnumerator EncounterMimicInternal(int mimicEnemyId, Loc mimicLoc, MainSystem sys)
    {
        if (sys.MasterGetter.FindEnemyMaster(mimicEnemyId) is not { SkillId: SkillType.Mimic } master)
        {
            yield break;
        }

        var enemy = EnemyFactory.Create(master, mimicLoc, sys.DungeonSettingMaster);
        sys.MessageFormat(TermDefinition.DungeonPage.ActPlayerEncounterMimic_PlacementSuccessFormat, enemy.Name);
        enemy.OnTurnStart();
        sys.AddEnemy(enemy);
        enemy.PlayWalk(enemy.Toward(Player));
        sys.Play(SoundEffects.EnemyMimic);
        yield return SSEffect.Smoke(enemy.Position);
    }
}
