using Pelvane.Gloamvale;

namespace Gloamvale.Tests.MasterData;

public class MasterRecordTests
{
    [Theory]
    [InlineData(9, 21, "9 20", "8 21")]
    [InlineData(22, 3, "22 23 0 2", "3 21")]
    [InlineData(5, 5, "0 5 23", "")]
    public void ATimeZoneMayRunPastMidnight(int start, int end, string inside, string outside)
    {
        var zone = new CampaignTimeZone(start, end);

        Assert.All(Hours(inside), hour => Assert.True(zone.WithinRange(hour)));
        Assert.All(Hours(outside), hour => Assert.False(zone.WithinRange(hour)));
    }

    [Fact]
    public void TheLastLevelCanNotBeLeft()
    {
        PlayerExpMaster[] levels = [new(1, 1, 0, 0, null), new(2, 2, 0, 10, null), new(3, 3, 0, 30, null)];

        Assert.Equal([int.MaxValue, 0, 10, int.MaxValue, int.MaxValue], Enumerable.Range(0, 5).Select(levels.GetRequiredExp));
    }

    [Fact]
    public void EnemyTypesHaveTheirKillersAndProtectors()
    {
        Assert.All(Enum.GetValues<EnemyType>().Skip(1), type =>
        {
            Assert.Equal($"{type}Killer", Ability.GetEnemyKillerAbilityType(type).ToString());
            Assert.Equal($"{type}Protector", Ability.GetEnemyProtectorAbilityType(type).ToString());
        });
        Assert.Null(Ability.GetEnemyKillerAbilityType(EnemyType.None) ?? Ability.GetEnemyProtectorAbilityType((EnemyType)8));
    }

    private static IEnumerable<int> Hours(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);
}
