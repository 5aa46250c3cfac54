using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <content>What the player does without an item window.</content>
public sealed partial class MainSystem
{
    private const string WitchName = "魔女";

    public void ExecutePlayerMove(Dir dir, bool isAIDash, bool isStopDashAfterMove)
    {
        // A refused step isn't recorded, so the refusal has to come before any draw.
        var isShadowbound = Player.IsStatus(StatusType.Shadowbind);
        if (!IsReplaying && !isShadowbound && _control.IsDashOver(isAIDash))
        {
            return;
        }

        if (Player.IsStatus(StatusType.Confusion))
        {
            var openDirs = Array.FindAll(Dirs.All, CanPlayerStep);
            if (openDirs.Length == 0)
            {
                return;
            }

            dir = openDirs.Choose(Random);
        }

        if (isShadowbound)
        {
            _control.IsDashStopped = true;
            if (CanPlayerStep(dir))
            {
                Execute(new ActPlayerMoveButShadowbind(Player, dir));
            }
            else
            {
                Player.PlayWalk(dir);
            }

            return;
        }

        _control.IsDashStopped = isStopDashAfterMove;
        if (!CanPlayerStep(dir))
        {
            Player.PlayWalk(dir);
            return;
        }

        Step(dir, isAIDash);
    }

    public void ExecutePlayerAttack()
    {
        if (Player.IsStatus(StatusType.Confusion))
        {
            Player.UpdateDir(Dirs.RandomDir(Random));
        }

        var target = FindEnemy(Player.Front());
        if (target is null || !Player.IsReachAttack(Player.Dir, _floor))
        {
            ExecutePlayerSwing();
            return;
        }

        Execute(target switch
        {
            Npc { Name: WitchName } => new DebugActPlayerSummon(Player, target),
            Npc => new ActPlayerTalkTo(Player, target),
            _ => new ActPlayerAttack(Player, target),
        });
    }

    public void ExecutePlayerSwing() => Execute(new ActPlayerSwing(Player));

    public void ExecutePlayerStepping()
    {
        Config.WalkingDuration = Config.GetWalkingDuration(WalkingMode.Stepping);
        Execute(new ActPlayerStepping(Player));
    }

    public void StopPlayerSteppingSound() => _control.StopSteppingSound();

    public void ExecutePlayerStay() => Execute(new ActPlayerStay(Player));

    public void ExecutePlayerSleeping() => Execute(new ActPlayerSleeping(Player));

    public void ExecutePlayerShoot()
    {
        if (!Player.IsEquipArrow())
        {
            this.Play(SoundEffects.EffectEmptyAction);
            Message(TermDefinition.DungeonPage.YouAreNotEquippedWithArrows);
            return;
        }

        var itemId = Player.GetEquipArrowItemId();
        Execute(CreateActPlayerShoot(Player.TakeEquipArrowOne(), ShootArrowCauseType.Equipped, itemId));
    }

    /// <param name="arrowItem">A single arrow.</param>
    /// <param name="causeType">Where it was taken from.</param>
    /// <param name="originalArrowItemId">The stack that it was taken from; a replay finds it by this id.</param>
    public Act CreateActPlayerShoot(DungeonItem arrowItem, ShootArrowCauseType causeType, int originalArrowItemId) =>
        arrowItem.HasAbility(AbilityType.ThroughArrow)
            ? new ActPlayerShootThrough(
                Player, CollectFrontEnemyThroughToEdge(Player.Loc, Player.Dir), arrowItem, causeType, originalArrowItemId)
            : new ActPlayerShoot(
                Player,
                arrowItem,
                causeType,
                originalArrowItemId,
                FindFrontEnemy(Player.Loc, Player.Dir, DungeonSettingMaster.PlayerArrowRange));

    /// <summary>Begins a turn with the player's act.</summary>
    private void Execute(Act act)
    {
        AddAct(act);
        ChangeGameState(GameState.Act);
    }

    private bool CanPlayerStep(Dir dir) =>
        _floor.CanAdvance(Player.Loc, dir, canMoveWater: false) && !ExistsEnemy(Player.Loc.Forward(dir));

    private void Step(Dir dir, bool isAIDash)
    {
        var next = Player.Loc.Forward(dir);
        var fieldItem = FindFieldItem(next);
        if (fieldItem is { Item.IsMimic: true })
        {
            Player.PlayWalk(dir);
            ExecutePlayerEncounterMimic(fieldItem);
            return;
        }

        _control.IsDashStopped |= (fieldItem is not null && (isAIDash || Player.Items.Count < Player.ItemMaxCount))
            || (IsPassageCell(Player.Loc) && _floor.IsRoomCell(next));
        Config.WalkingDuration =
            Config.GetWalkingDuration(KeyPad.IsDashMode && ReplayManager.IsRecording ? WalkingMode.Dash : WalkingMode.Walking);
        AddAct(new ActPlayerMove(Player, dir, fieldItem, Config.WalkingDuration));
        if (FindFieldTrap(next) is { } trap)
        {
            _control.IsDashStopped = true;
            AddAct(Player.Guard(AbilityType.NoEffectTrap, Random) || !IsFire(trap.Trap.FireProbability)
                ? new ActPlayerMissFireTrap(Player, trap)
                : new ActPlayerFireTrap(Player, trap, fromFootCommand: false));
        }

        if (ReplayManager.IsRecording && FindFieldTips(next) is { } tips)
        {
            AddAct(new ActPlayerShowTips(Player, tips));
        }

        _actUpdater.AddRange(DetectEnemyAct(next));
        ChangeGameState(GameState.Act);
    }
}
