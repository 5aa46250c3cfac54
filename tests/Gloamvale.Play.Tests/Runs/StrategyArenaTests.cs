using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>
/// A monster of each nature has a hundred turns with a player who stands there, never dies, and strikes whoever comes near.
/// </summary>
public sealed class StrategyArenaTests(StrategyArenaTests.Fixture arena) : IClassFixture<StrategyArenaTests.Fixture>
{
    private const int Turns = 100;

    [Theory]
    [InlineData(StrategyType.Normal, Deeds.Moves | Deeds.Strikes)]
    [InlineData(StrategyType.ArrowAttack, Deeds.Strikes)]
    [InlineData(StrategyType.Runaway, Deeds.Moves)]
    [InlineData(StrategyType.MoveRandom, Deeds.Moves | Deeds.Strikes)]
    [InlineData(StrategyType.RunawayDoubleSpeed, Deeds.Moves)]
    [InlineData(StrategyType.Sleep, Deeds.Moves | Deeds.Strikes)]
    [InlineData(StrategyType.Blast, Deeds.Moves | Deeds.Strikes | Deeds.Bursts)]
    [InlineData(StrategyType.Division, Deeds.Moves | Deeds.Strikes | Deeds.Divides)]
    [InlineData(StrategyType.DevilOrDevilDragon, Deeds.Moves | Deeds.Strikes)]
    [InlineData(StrategyType.Npc, Deeds.Moves)]
    [InlineData(StrategyType.DivisionByPhysicalDamage, Deeds.Moves | Deeds.Strikes | Deeds.Divides)]
    [InlineData(StrategyType.Blocker, Deeds.None)]
    [InlineData(StrategyType.BossKnight, Deeds.Moves | Deeds.Strikes)]
    [InlineData(StrategyType.SwordSlimeOriginal, Deeds.Moves | Deeds.Strikes | Deeds.Divides | Deeds.Merges)]
    [InlineData(StrategyType.SwordSlimeClone, Deeds.Moves | Deeds.Strikes | Deeds.Divides)]
    [InlineData(StrategyType.NaiveRunaway, Deeds.Moves)]
    [InlineData(StrategyType.NormalButCannotDirectAttack, Deeds.Moves)]
    [InlineData(StrategyType.BreadPursuer, Deeds.Moves | Deeds.Strikes | Deeds.Eats)]
    [InlineData(StrategyType.DivisionByPhysicalDamageCrown, Deeds.Moves | Deeds.Strikes | Deeds.Divides)]
    public void EveryMonsterFollowsItsNature(StrategyType strategy, Deeds deeds) => Assert.Equal(deeds, arena.Watch(strategy));

    [Flags]
    public enum Deeds
    {
        None = 0,
        Moves = 1,
        Strikes = 2,
        Divides = 4,
        Merges = 8,
        Bursts = 16,
        Eats = 32,
    }

    public sealed class Fixture : IDisposable
    {
        private const int DungeonId = 2;
        private const int MergedId = 2;

        private readonly RunHost _host = new(new EmptyStorage());
        private readonly MainSystem _sys;

        public Fixture()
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

        /// <summary>What a monster does until it merges or bursts.</summary>
        public Deeds Watch(StrategyType strategy)
        {
            Clear();
            _host.Reseed(1);
            var start = _sys.Player.Loc.Forward(Dir.N, 3);
            var enemy = Place(strategy, start);
            var bread = _sys.Masters.Items.First(item => item.Type == ItemCategoryType.Food).Id;
            _sys.DropItemToFloor(bread, 0, start.Forward(Dir.E, 2));

            var deeds = Deeds.None;
            for (var turn = 0; turn < Turns && (deeds & (Deeds.Merges | Deeds.Bursts)) == 0; turn++)
            {
                _sys.Player.HealHp(1000);
                _sys.Player.IncreaseSatiety(1000);
                Act();
                WaitForTurn();
                Note(Deeds.Moves, enemy.Loc != start);
                Note(Deeds.Strikes, !_sys.Player.IsFullHp);
                Note(Deeds.Divides, _sys.GetEnemies().Count > 1);
                Note(Deeds.Merges, _sys.GetEnemies().Any(other => other.Id == MergedId));
                Note(Deeds.Bursts, _sys.GetEnemies().Count == 0);
                Note(Deeds.Eats, enemy.IsStatus(StatusType.Awakening));
            }

            return deeds;

            void Note(Deeds deed, bool isDone) => deeds |= isDone ? deed : Deeds.None;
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
                Skill = strategy == StrategyType.SwordSlimeOriginal ? new Skill(SkillType.SwordSlimeFusion, [MergedId]) : null,
                SkillInvokeProbability = 20,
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
    }
}
