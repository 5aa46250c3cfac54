using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillSummonEnemyAround(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    // One monster, two, three or four, in percent.
    private static readonly int[] CountWeights = [30, 55, 10, 5];

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectSummon);
        var enemies = Summon(sender.Loc, sys);
        if (enemies.Length > 0)
        {
            yield return sys.Parallel(enemies);
        }
    }

    private static IEnumerator PopupEnemy(int enemyId, Loc senderLoc, Loc loc, MainSystem sys)
    {
        sys.PlaceEnemy(enemyId, loc, loc.Toward(senderLoc), isActImmediately: false);
        yield return SSEffect.Smoke(loc);
    }

    private static int GetSummonEnemyCount(MainSystem sys)
    {
        Utils.ChooseWithPercent(CountWeights, sys.Random, out var index);
        return Math.Min(index + 1, sys.GetPlaceableEnemyRemainCount());
    }

    private IEnumerator[] Summon(Loc src, MainSystem sys)
    {
        var neighbors = src.Neighbors().InplaceShuffle(sys.Random);
        var count = GetSummonEnemyCount(sys);
        Loc[] locs = [.. neighbors.Where(loc => sys.CanPlaceCharacter(loc, disallowWaterCell: true)).Take(count)];
        return [.. sys.PickUpSummonEnemyIds(locs.Length, Value1).Zip(locs, (id, loc) => PopupEnemy(id, src, loc, sys))];
    }
}
