using System.Globalization;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.UI;
using PvCommon.Tests.Base.Randoms;

namespace Gloamvale.Tests.Dungeon.Windows;

/// <summary>Without a game, all texts are the built-in Japanese ones.</summary>
public sealed class ItemTextTests
{
    [Theory]
    [InlineData(AbilityType.BeastKiller, 150, "獣キラー", "獣キラーx1.5")]
    [InlineData(AbilityType.ExpUp, 120, "経験値アップ", "経験値アップx1.2")]
    [InlineData(AbilityType.NoEffectPoison, 100, "毒無効", "毒無効")]
    [InlineData(AbilityType.NoEffectPoison, 50, "毒耐性", "毒耐性(50%)")]
    [InlineData(AbilityType.BlastReduction, 30, "爆発ガード", "爆発ガード(30%)")]
    [InlineData(AbilityType.AccuracyUp, 1250, "命中率アップ", "命中率アップ(12.5%)")]
    [InlineData(AbilityType.MaxHpUp, 10, "最大HPアップ", "最大HPアップ(+10)")]
    [InlineData(AbilityType.FireReduction, 30, "炎ガード", "炎ガード")]
    [InlineData(AbilityType.IceReduction, 50, "", "")]
    public void AnAbilityIsNamedInListsAndMeasuredInDetails(AbilityType type, int value, string brief, string detail)
    {
        var ability = new Ability(type, value);
        Assert.Equal((brief, detail), (ability.GetAbilityText(false), ability.GetAbilityText(true)));
    }

    [Fact]
    public void WhatOnlyThisItemCanDoShowsWhenItIsKnown()
    {
        var ring = new ItemMaster { Type = ItemCategoryType.Accessory, Abilities = [new Ability(AbilityType.FireReduction, 30), new Ability(AbilityType.NoEffectSwapHp, 100)] };
        var item = new Item(1, 1, 0, null, false);
        var temporary = new Ability(AbilityType.MaxHpUp, 5);
        Assert.Equal("炎ガード\n", Pelvane.Gloamvale.ItemExtensions.GetEffectiveText(ring, item, temporary, false));
        Assert.Equal(
            "炎ガード\n<color=#00E6FF>最大HPアップ(+5)</color>\n",
            Pelvane.Gloamvale.ItemExtensions.GetEffectiveText(ring, item, temporary, true));
    }

    [Theory]
    [InlineData(null, 12, false, "攻撃  0  →  <color=#00E6FF>12</color>")]
    [InlineData(12, 8, false, "攻撃  12  →  <color=#FF0040>8</color>")]
    [InlineData(8, 8, true, "攻撃  8  →  <color=white>8±?</color>")]
    public void AComparisonTellsBetterFromWorse(int? current, int value, bool isUnidentified, string text) =>
        Assert.Equal(text, TermExtensions.FormatComparisonText("攻撃", current, value, isUnidentified));

    [Theory]
    [InlineData("1.06:05:03", "1日06:05:03", "30:05:03", "1日前")]
    [InlineData("23:59:59", "23:59:59", "23:59:59", "23時間前")]
    [InlineData("00:09:05", "09:05", "09:05", "9分前")]
    public void TimesReadLikeAClock(string span, string full, string digital, string past)
    {
        var time = TimeSpan.Parse(span, CultureInfo.InvariantCulture);
        Assert.Equal((full, digital, past), (time.Format(), time.FormatDigital(), time.FormatPast()));
    }

    [Fact]
    public void TheCurseOfAnUnknownItemStaysHidden()
    {
        var master = new ItemMaster { Id = 1, Type = ItemCategoryType.Accessory, Name = "Ring", StrengthUpgradeUpperLimit = 99 };
        var ring = new DungeonItem(1, master, 0, null);
        ring.SetCurse();
        Assert.True(ring.ToThumbnail(isEquipped: false).IsCursed);
        ring.SetUnidentified(ItemIdentificationState.Unidentified, new AliasMaker([master], new AliasMaster { Aliases = ["Odd"] }, new ScriptedRandom(0)));
        var thumbnail = ring.ToThumbnail(isEquipped: false);
        Assert.Equal((false, true), (thumbnail.IsCursed, thumbnail.IsUnidentified));
    }
}
