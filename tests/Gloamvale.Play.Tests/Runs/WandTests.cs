using System.Collections;
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.Runs;

public sealed class WandTests : IDisposable
{
    private readonly Arena _arena = new();

    [Theory]
    [InlineData(2, false, false, 1, true, false)]
    [InlineData(2, true, false, 1, false, true)]
    [InlineData(2, true, true, 1, true, false)]
    [InlineData(0, false, false, 0, false, false)]
    public void AWandHurtsWhomItsStarReaches(
        int uses, bool isMirror, bool isSealed, int usesLeft, bool isMonsterHurt, bool isHeroHurt)
    {
        _arena.Prepare(new Loc(3, 3));
        var (sys, hero) = (_arena.Sys, _arena.Player);
        var monster = _arena.AddMonster("Mirror", new Loc(3, 6));
        monster.Master.Abilities = isMirror ? [new Ability(AbilityType.MagicReflection, 1)] : [];
        if (isSealed)
        {
            monster.ApplyStatus(StatusType.Seal);
        }

        var wand = _arena.CreateItem(ItemCategoryType.Wand, uses);
        hero.AddItem(wand);
        var (monsterHp, heroHp) = (monster.Hp, hero.Hp);

        _arena.Play(Wave());

        Assert.Equal((usesLeft, isMonsterHurt, isHeroHurt), (wand.Value, monster.Hp < monsterHp, hero.Hp < heroHp));

        IEnumerator Wave()
        {
            sys.ExecutePlayerUseItem(wand, null);
            while (sys.GameState != GameState.WaitInput)
            {
                yield return null;
            }
        }
    }

    public void Dispose() => _arena.Dispose();
}
