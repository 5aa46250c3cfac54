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
}
