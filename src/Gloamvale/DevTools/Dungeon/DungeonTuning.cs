/*
 * Lets numbers of a run be changed in a range editor. Each method describes its number as a
 * RangedValue with a start, bounds and a callback, and Edit shows one or two of them in a dialog.
 * The callbacks run at every step, so most changes can be seen while the editor is open.
 * EditFloorAndLevel differs: its callbacks only note the wishes, which are carried out once the
 * editor has closed.
 */
using InGame;
using PvCommon;

namespace Pelvane.Gloamvale.Development;

/// <summary>Numbers of a run that can be changed while it is played. What isn't part of the run keeps its value until the program ends.</summary>
internal sealed class DungeonTuning(MainSystem sys)
{
    public Task EditWalkSpeed() => Edit("歩行スピード設定", "速:-22～22:遅", new RangedValue(
        "値:", DebugConfig.WalkSpeedCorrection, -22, 22, static value => DebugConfig.WalkSpeedCorrection = value));

    public Task EditSlowMotion() => Edit("スローモーション設定", "範囲:1～100", new RangedValue(
        "値:", DebugConfig.SlowMotion, 1, 100, static value => DebugConfig.SlowMotion = value));

    public Task EditCameraOffset() => Edit("カメラ位置の変更", "0 で画面中央", new RangedValue(
        "値:", DebugConfig.CameraOffsetY, -1000, 1000, value =>
        {
            DebugConfig.CameraOffsetY = value;
            sys.Player.SyncCameraPosition();
        }));

    public Task EditViewCols() => Edit("横のマス目数", "範囲:1～30", new RangedValue("値:", DebugConfig.ViewCols, 1, 30, value =>
    {
        // Config.ViewWidth belongs to Config.ViewCols columns, and each column more or less
        // changes it by one tile. Two columns more add two tile widths, and the camera size grows
        // in the same proportion.
        var width = Config.ViewWidth + Config.ActualMapChipSize * (value - Config.ViewCols);
        // Without a main camera this assignment is skipped and the steps below still run.
        Camera.Main?.OrthographicSize = Config.KinemoraCameraSize / 2 * width / Config.ViewWidth;
        DebugConfig.ViewCols = value;
        sys.Player.SyncCameraPosition();
        sys.Debug_RecalcPassageSpotlightScale();
    }));

    public Task EditAbility(Ability ability) => Edit(ability.GetAbilityText(isDetail: false), "範囲:-999～+999", new RangedValue(
        "補正値:", ability.Value, -999, 999, value => ability.Value = value));

    /// <summary>Goes to the chosen floor, and gives the player what the chosen level takes.</summary>
    public async Task EditFloorAndLevel()
    {
        var player = sys.Player;
        var expTable = sys.MasterGetter.PlayerExpTable;
        // Both start at the present values, so closing the editor without a step changes nothing.
        // The present level is also the lower bound, since levels can only be raised here.
        var (floor, level) = (sys.FloorNumber, player.LevelValue);
        await Edit(
            "階層、プレイヤーレベル変更",
            $"階層:1～{sys.FloorCount}\nプレイヤーレベル:{level}～{expTable.PlayerMaxLevel}",
            new RangedValue("Floor:", floor, 1, sys.FloorCount, value => floor = value),
            new RangedValue("Level:", level, level, expTable.PlayerMaxLevel, value => level = value));
        if (floor != sys.FloorNumber)
        {
            sys.Debug_MoveDebugFloor(floor);
        }

        if (player.LevelValue < level)
        {
            // The level is checked again after each call. However many levels are gained,
            // ActionLevelUp runs once, after the last of them.
            while (player.LevelValue < level)
            {
                player.ForceLevelUp(expTable, sys.Random);
            }

            await TaskHelper.StartCoroutine(player.ActionLevelUp(), sys.NavigationToken, sys);
        }
    }

    private Task Edit(string title, string description, RangedValue val1, RangedValue? val2 = null) =>
        sys.Debug_ShowAsync<object>(new DebugRangeEditorDialogModel(title, description, val1, val2), sys.NavigationToken);
}
