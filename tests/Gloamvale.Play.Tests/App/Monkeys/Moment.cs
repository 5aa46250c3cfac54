using GeneratedCommon;
using GeneratedCommon.Serialization.Json;
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>
/// All that a run and its replay must agree on, fact by fact. Where the hero looks and the order of his bag are left out, since
/// changing them takes no turn.
/// </summary>
internal sealed class Moment
{
    private readonly string[] _facts;

    public Moment(DungeonInterruptionData run, MasterRepository masters)
    {
        var hero = run.With(masters).PlayerInterruptionData!;
        _facts =
        [
            $"dungeon {run.DungeonId}, floor {run.FloorNumber}, turn {run.FloorTurnCount} of {run.DungeonTurnCount}",
            $"generators {Convert.ToHexString(run.GameLogicRandomState!)} and {run.FloorGenerationRandomSeed}, next item {run.ItemIdCounter}",
            $"hero {run.PlayerCharacterMasterId} at {Loc.From(hero.Loc)}: {hero.Hp}/{hero.MaxHp} HP, {hero.Exp} exp, {hero.Power}/{hero.MaxPower} power",
            $"satiety {hero.Satiety}/{hero.MaxSatiety}, {hero.ContinueCount} continues, states {DescribeStates(hero.StatusData)}",
            $"carries {Possessions.Of(hero)}",
            $"wears {string.Join(' ', hero.EquippedItems.Select(static item => item.ItemMasterId).Order())}",
            .. run.EnemyInterruptionDataArray.Select(static enemy =>
                $"monster {enemy.EnemyId} at {Loc.From(enemy.Loc)}: {enemy.Hp} HP, states {DescribeStates(enemy.StatusData)}"),
            .. run.ItemInterruptionDataArray.Select(static item => $"{Possessions.Of([item.Item])} at {Loc.From(item.Loc)}"),
            .. run.TrapInterruptionDataArray.Select(static trap => $"trap {JsonSerializerFactory.Serialize(trap)}"),
        ];
    }

    /// <summary>Tells one moment of a run from all others.</summary>
    public string Name => $"{_facts[0]}, {_facts[1]}";

    public static Moment Of(MainSystem run) => new(run.ToInterruptionData(), run.Masters);

    public bool IsSameAs(Moment other) => _facts.SequenceEqual(other._facts);

    /// <summary>What is so here, and not in the other moment.</summary>
    public string Without(Moment other) => string.Join("; ", _facts.Except(other._facts));

    /// <summary>How long an endless state has lasted decides nothing.</summary>
    private static string DescribeStates(int[] data)
    {
        var states = new SortedSet<string>(StringComparer.Ordinal) { $"{data[0]}" };
        for (var i = 1; i < data.Length; i += data[i] + 1)
        {
            var (type, rest) = ((StatusType)data[i + 1], data[(i + 2)..(i + 1 + data[i])]);
            states.Add($"{type}({string.Join(' ', rest is [_, Status.MaximumEffectiveTurns, ..] ? rest[1..] : rest)})");
        }

        return string.Join(' ', states);
    }
}
