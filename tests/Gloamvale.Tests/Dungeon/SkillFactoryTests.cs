using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Dungeon;

public sealed class SkillFactoryTests
{
    private static readonly SkillOwner Owner = new(SkillOwnerType.Item, SkillType.None);

    // Items, traps and monsters never have these by themselves.
    private static readonly SkillType[] MadeByOthers =
    [
        SkillType.Stealth, SkillType.DirectAttackReflection, SkillType.Awakening, SkillType.BreadPursuerDispelStatus,
        SkillType.SelfDestruction,
    ];

    [Fact]
    public void EverySkillOfAnItemTrapOrMonsterIsWritten()
    {
        var idle = Enum.GetValues<SkillType>()
            .Where(type => type != SkillType.None && SkillFactory.Create(new Skill { Id = type }, Owner) is SkillNone);

        Assert.Equal(MadeByOthers, idle);
    }

    [Fact]
    public void WhatHasNoSkillSaysSo()
    {
        Assert.Equal(SkillType.None, SkillFactory.Create(null, Owner).SkillId);

        var skill = SkillFactory.Create(new Skill { Id = SkillType.Awakening, Values = [1] }, Owner);
        Assert.Equal(SkillType.None, skill.SkillId);
        Assert.Empty(skill.Values);
    }

    /// <summary>Food sets off only what would change anything.</summary>
    [Fact]
    public void FiveStatusesAreWorthNothingASecondTime()
    {
        var player = new Cast().CreatePlayer();
        var skills = typeof(SkillStatusBase).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(SkillStatusBase)) && !type.IsAbstract)
            .Select(type => (SkillBase)Activator.CreateInstance(type, null, Owner)!)
            .ToArray();

        var worthless = new SortedSet<string>();
        foreach (var status in Enum.GetValues<StatusType>())
        {
            player.ApplyStatus(status);
            worthless.UnionWith(skills.Where(skill => !skill.IsEffective(player)).Select(skill => skill.GetType().Name));
        }

        Assert.Equal(["SkillDefenseUp", "SkillDoubleSpeed", "SkillEyewash", "SkillInvincible", "SkillOffenseUp"], worthless);
    }
}
