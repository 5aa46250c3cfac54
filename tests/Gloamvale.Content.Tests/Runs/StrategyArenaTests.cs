using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Content.Tests.Runs;

/// <summary>
/// A monster of each nature has a hundred turns with a player who stands there, never dies, and strikes whoever comes near.
/// </summary>
public sealed class StrategyArenaTests(StrategyArenaTests.Arena arena) : IClassFixture<StrategyArenaTests.Arena>
{
    private const int Turns = 100;

    [Theory]
    [InlineData(StrategyType.Normal, "moves, strikes")]
    [InlineData(StrategyType.ArrowAttack, "strikes")]
    [InlineData(StrategyType.Runaway, "moves")]
    [InlineData(StrategyType.MoveRandom, "moves, strikes")]
    [InlineData(StrategyType.RunawayDoubleSpeed, "moves")]
    [InlineData(StrategyType.Sleep, "moves, strikes")]
    [InlineData(StrategyType.Blast, "moves, strikes, bursts")]
    [InlineData(StrategyType.Division, "moves, strikes, divides")]
    [InlineData(StrategyType.DevilOrDevilDragon, "moves, strikes")]
    [InlineData(StrategyType.Npc, "moves")]
    [InlineData(StrategyType.DivisionByPhysicalDamage, "moves, strikes, divides")]
    [InlineData(StrategyType.Blocker, "")]
    [InlineData(StrategyType.BossKnight, "moves, strikes")]
    [InlineData(StrategyType.SwordSlimeOriginal, "moves, strikes, divides")]
    [InlineData(StrategyType.SwordSlimeClone, "moves, strikes, divides")]
    [InlineData(StrategyType.NaiveRunaway, "moves")]
    [InlineData(StrategyType.NormalButCannotDirectAttack, "moves")]
    [InlineData(StrategyType.BreadPursuer, "moves, strikes, eats")]
    [InlineData(StrategyType.DivisionByPhysicalDamageCrown, "moves, strikes, divides")]
    public void EveryMonsterFollowsItsNature(StrategyType strategy, string deeds) => Assert.Equal(deeds, arena.Watch(strategy));

    public sealed class Arena : IDisposable
    {
        private const int DungeonId = 2;

        private readonly RunHost _host = new(new EmptyStorage());
        private readonly MainSystem _sys;

        public Arena()
        {
            _sys = _host.System;
            var setting = _host.Game.Masters.DungeonSettingMaster;
            (setting.EnemyPopupCountThreshold, setting.ActionLimitInfos, setting.GuardianEvents) = (0, null, null);
            _host.Start(DungeonId, seed: 5);
            WaitForTurn();

            // The largest dry room.
            var room = _sys.Floor.Rooms.MaxBy(room => room.RoomCellLocs.Count == room.Width * room.Height ? Math.Min(room.Width, room.Height) : 0)!;
            _sys.Player.UpdateLoc(new Loc(room.Row + room.Height / 2 + 1, room.Col + room.Width / 2));
        }

        /// <summary>What a monster does, in the order of this list.</summary>
        public string Watch(StrategyType strategy)
        {
            Clear();
            var start = _sys.Player.Loc.Forward(Dir.N, 3);
            var enemy = Place(strategy, start);
            var bread = _sys.Masters.Items.First(item => item.Type == ItemCategoryType.Food).Id;
            _sys.DropItemToFloor(bread, 0, start.Forward(Dir.E, 2));

            var deeds = new SortedSet<Deed>();
            for (var turn = 0; turn < Turns && !deeds.Contains(Deed.bursts); turn++)
            {
                _sys.Player.HealHp(1000);
                _sys.Player.IncreaseSatiety(1000);
                Act();
                WaitForTurn();
                Note(Deed.moves, enemy.Loc != start);
                Note(Deed.strikes, !_sys.Player.IsFullHp);
                Note(Deed.divides, _sys.GetEnemies().Count > 1);
                Note(Deed.bursts, _sys.GetEnemies().Count == 0);
                Note(Deed.eats, enemy.IsStatus(StatusType.Awakening));
            }

            return string.Join(", ", deeds);

            void Note(Deed deed, bool isDone)
            {
                if (isDone)
                {
                    deeds.Add(deed);
                }
            }
        }

        public void Dispose() => _host.Dispose();

        private void Clear()
        {
            foreach (var enemy in _sys.GetEnemies().ToArray())
            {
                _sys.RemoveEnemy(enemy, DeathCauseType.System);
            }

            _sys.ClearFieldItems();
        }

        private Enemy Place(StrategyType strategy, Loc loc)
        {
            var isLarge = strategy is StrategyType.DevilOrDevilDragon or StrategyType.BossKnight
                or StrategyType.DivisionByPhysicalDamage or StrategyType.DivisionByPhysicalDamageCrown;
            var master = new EnemyMaster
            {
                Id = 1,
                Name = $"{strategy}",
                Hp = strategy == StrategyType.Blast ? 30 : 1000,
                Atk = 10,
                Def = 50,
                StrategyId = strategy,
                StrategyValue1 = strategy == StrategyType.BreadPursuer ? 1 : 50,
                StrategyValue2 = strategy == StrategyType.Blast ? 30 : 1,
                StrategyRestValues = strategy == StrategyType.BreadPursuer ? [Turns] : [1, 100],
                IsQuad = isLarge,
                ImageId = 1,
                AttackMotionId = strategy == StrategyType.ArrowAttack ? EnemyAttackMotionType.DarkElf : EnemyAttackMotionType.Slime_Fairy,
            };
            var enemy = EnemyFactory.Create(master, loc, _sys.DungeonSettingMaster);
            enemy.OnTurnStart();
            _sys.AddEnemy(enemy);
            return enemy;
        }

        private void Act()
        {
            var player = _sys.Player;
            var foe = _sys.GetEnemies().FirstOrDefault(enemy => enemy.IsNeighbor(player.Loc));
            if (foe is null)
            {
                _sys.ExecutePlayerStepping();
            }
            else
            {
                player.TurnAround(foe);
                _sys.ExecutePlayerAttack();
            }
        }

        private void WaitForTurn() => _host.StepUntil(() => _sys.GameState == GameState.WaitInput);

        private enum Deed
        {
            moves,
            strikes,
            divides,
            bursts,
            eats,
        }
    }
}
