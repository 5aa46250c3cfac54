/*
 * Offers a run's debug actions in one list under five tabs and returns the picked action as the
 * dialog's result. A tab's handler clears the list and refills it through AddMenu and AddList. A
 * click makes DebugListView call the row's callback and pass its answer to OnItemClicked: true
 * closes the dialog with _chosen, false keeps it open on the list that the row has just filled. An
 * action picked through AddMenu therefore doesn't run here, while one given to AddList runs at the
 * click. SetData has to supply _sys before a picked action can work.
 */
using InGame;

namespace Pelvane.Gloamvale.Development;

/// <summary>
/// Changes a run in ways that no player can: it makes everything that a dungeon holds a matter of seconds to look at. What it
/// answers is to be done as soon as it has closed.
/// </summary>
public sealed partial class DebugDungeonDialog : ResultDialogBase<DebugDungeonDialogModel, Action?>
{
    private const string CloseLabel = "閉じる";
    private const string BackLabel = "戻る";
    /// <summary>
    /// The row titles of the status page spell out 15 themselves, so a change here has to be made
    /// in those texts as well.
    /// </summary>
    private const int StatusTurns = 15;

    /// <summary>
    /// The floors are negative, which keeps them apart from the ordinary ones that DungeonTuning
    /// counts from 1; both kinds go through Debug_MoveDebugFloor.
    /// </summary>
    private static readonly (string Label, int Floor)[] Stages =
    [
        ("SE確認フロア", -10), ("キング/マザースライムの動作テスト", -12), ("パン好きモンスターの追跡テスト", -11), ("NPC の確認", -3),
        ("女王スライム戦(仮)", -8), ("ジェネラルナイト戦(仮)", -9), ("魔王戦(仮)", -1), ("魔王竜戦(仮)", -2),
        ("地雷を踏んで爆弾兵が誘爆テスト", -4), ("ベア系の吹き飛ばし攻撃テスト", -5),
    ];

    private static readonly (string Name, StatusType Type)[] EnemyStatuses =
    [
        ("目つぶし", StatusType.Blindness), ("混乱", StatusType.Confusion), ("倍速", StatusType.DoubleSpeed),
        ("鈍足", StatusType.HalfSpeed), ("睡眠", StatusType.DeepSleep), ("封印", StatusType.Seal),
    ];

    /// <summary>
    /// The range takes all enemy statuses but the last, so Seal is left out only because it stands
    /// at the end: an entry added after it would be dropped here and Seal would come in. Static
    /// fields are initialised from top to bottom, so EnemyStatuses has to stay above this one.
    /// </summary>
    private static readonly (string Name, StatusType Type)[] PlayerStatuses =
    [
        ("無敵", StatusType.Invincible), .. EnemyStatuses[..^1], ("攻撃アップ", StatusType.OffenseUp), ("防御アップ", StatusType.DefenseUp),
    ];

    private readonly QuarnObject _tabGroup;
    private readonly DebugListView _debugListView;
    private readonly CommonButton _closeButton;
    private MainSystem _sys = null!;
    /// <summary>
    /// What the close button does at the moment: Close, or the way back that StartList was given.
    /// </summary>
    private Action _leave;
    /// <summary>
    /// Written by an AddMenu row just before it answers true, and read by OnItemClicked right after
    /// that.
    /// </summary>
    private Action? _chosen;

    public DebugDungeonDialog(DialogFrame frame)
    {
        var tabs = frame.AddTabs();
        _tabGroup = tabs.Object;
        // The handlers use _debugListView, which is assigned only after this loop, so none of them
        // may run while the tabs are being added.
        foreach (var (label, show) in (ReadOnlySpan<(string, Action)>)
            [("チート", ShowCheatPage), ("状態異常", ShowStatusPage), ("設定", ShowSettingPage), ("その他", ShowOtherPage), ("ステージ", ShowStagePage)])
        {
            tabs.Add(label, null, show).Object.GetComponentInChildren<Text>()!.FontSize = 22;
        }

        _debugListView = new DebugListView(frame);
        _debugListView.ObserveItemClick.Subscribe(OnItemClicked);
        _leave = Close;
        // The lambda reads _leave at each click. Passing _leave itself would tie the button to
        // Close for good, whatever StartList sets later.
        _closeButton = frame.AddCloseButton(() => _leave(), CloseLabel);
    }

    /// <summary>
    /// Null, or data of another type, goes to the base class only and leaves _sys and the list as
    /// they were.
    /// </summary>
    protected override void SetData(object? data)
    {
        base.SetData(data);
        if (data is DebugDungeonDialogModel model)
        {
            // What was chosen still needs it when the window has let go of its model.
            _sys = model.MainSystem;
            ShowCheatPage();
        }
    }

    /// <summary>Lists lead back by their own button, not by the tabs.</summary>
    private void OnItemClicked(bool isDone)
    {
        if (isDone)
        {
            Close(_chosen);
        }
        else
        {
            // The row's callback has run before this, so the new list is already filled when the
            // tabs disappear.
            _tabGroup.ActiveSelf = false;
        }
    }

    private void ShowCheatPage()
    {
        // Clear begins a new set of rows and shows it one frame later, so the rows added below, in
        // the same call, appear together.
        _debugListView.Clear(resetScrollPosition: true);
        // An Action can't be awaited, so the editor's task is let go. The editor opens only when
        // the picked action is run, after this dialog has closed.
        AddMenu("階層、プレイヤーレベル変更", () => FireAndForget(new DungeonTuning(_sys).EditFloorAndLevel()));
        AddMenu("ダンジョン即クリア", () => _sys.Debug_CompleteDungeon());
        AddMenu("階段を降りる", () => _sys.Debug_MoveNextFloor());
        AddList("ランダムプリフィックス編集", () => SetBaggageItemList(DebugItemType.BonusAbility, resetScrollPosition: true));
        AddList("バッグにアイテムを追加", () => SetPlaceItemList(toBaggage: true, resetScrollPosition: true));
        AddList("足元にアイテムを配置", () => SetPlaceItemList(toBaggage: false, resetScrollPosition: true));
        AddList("足元にワナを配置", SetTrapList);
        AddList("隣にモンスター配置(ボス除く)", SetMonsterList);
        AddList("未鑑定化", () => SetBaggageItemList(DebugItemType.ToUnidentified, resetScrollPosition: true));
        AddList("呪い化", () => SetBaggageItemList(DebugItemType.ToCursed, resetScrollPosition: true));
        AddList("捕獲", () => SetEnemyList(resetScrollPosition: true));
        AddMenu("全武器、盾をプレイヤーに付与", () =>
        {
            _sys.Debug_GiveEquipItemToPlayer();
            _sys.Message("全ての武器、盾をプレイヤーに付与しました");
        });
    }

    private void ShowStagePage()
    {
        _debugListView.Clear(resetScrollPosition: true);
        foreach (var (label, floor) in Stages)
        {
            // Each pass of the loop has its own floor, so a row keeps the one it was made with:
            // 魔王戦(仮) moves to -1.
            AddMenu(label, () => _sys.Debug_MoveDebugFloor(floor));
        }
    }

    private void ShowStatusPage()
    {
        _debugListView.Clear(resetScrollPosition: true);
        AddMenu("全モンスターの全ての状態異常を解除", () => _sys.Debug_RemoveStatusAllEnemyAll());
        foreach (var (name, type) in EnemyStatuses)
        {
            AddMenu($"全モンスターを[{name}]にする(15ターン)", () => _sys.Debug_ApplyStatusEnemyAll(type, StatusTurns));
        }

        AddMenu("プレイヤーの全ての状態異常を解除", () => _sys.Debug_RemoveStatusAllPlayer());
        foreach (var (name, type) in PlayerStatuses)
        {
            // The row holds its own type and hands it over together with StatusTurns, so 無敵
            // applies Invincible for 15 turns.
            AddMenu($"プレイヤーを[{name}]にする(15ターン)", () => _sys.Debug_ApplyStatusPlayer(type, StatusTurns));
        }
    }

    private void ShowSettingPage()
    {
        _debugListView.Clear(resetScrollPosition: true);
        AddMenu("歩行スピード設定", () => FireAndForget(new DungeonTuning(_sys).EditWalkSpeed()));
        AddMenu("スローモーション設定", () => FireAndForget(new DungeonTuning(_sys).EditSlowMotion()));
        AddMenu("カメラ位置の変更(縦方向)", () => FireAndForget(new DungeonTuning(_sys).EditCameraOffset()));
        AddMenu("横の表示マス目数の変更", () => FireAndForget(new DungeonTuning(_sys).EditViewCols()));
        AddMenu("ミニマップ表示 ON/OFF", () =>
        {
            // The layer is looked up and flipped when the action runs, and the message reads the
            // new state: a visible minimap is hidden and reported as OFF.
            var layer = LayerManager.GetLayer(LayerManager.Minimap);
            layer.ActiveSelf = !layer.ActiveSelf;
            _sys.Message($"ミニマップ表示 {(layer.ActiveSelf ? "ON" : "OFF")} にしました");
        });
    }

    private void ShowOtherPage()
    {
        // Kept in a local because the clipboard action runs after closing, when the dialog's own
        // Model can no longer be relied on. The JSON is made at that point too, not when the page
        // is shown.
        var model = Model;
        _debugListView.Clear(resetScrollPosition: true);
        AddMenu("警告ログ", () => _sys.Debug_ShowWarningLog());
        AddMenu("エラーログ", () => _sys.Debug_ShowErrorLog());
        AddMenu("中断データをクリップボードにコピー", () => Platform.Clipboard.Text = model.CreateDebugDungeonInterruptionDataJson());
        AddMenu("ドラマ再生(仮)", () => FireAndForget(_sys.PlayDrama(DramaCategory.Debug, 1, _sys.NavigationToken)));
        AddMenu("タイトルに戻る", () => _sys.Debug_GoBackTitle());
    }

    /// <summary>An entry that does something and closes the menu.</summary>
    private void AddMenu(string title, Action act) => _debugListView.AddContent(title, () =>
    {
        // Only stored here. Running it now would act on the run while the dialog still covers it.
        _chosen = act;
        return true;
    });

    /// <summary>An entry that shows another list, or this one with other contents.</summary>
    private void AddList(string title, Action show) => _debugListView.AddContent(title, () =>
    {
        // Fills the list before false is returned; OnItemClicked then only has to hide the tabs.
        show();
        return false;
    });

    /// <summary>
    /// Without a way back the button closes the dialog and says so; with one it runs that action
    /// and is labelled 戻る. Passing false for resetScrollPosition keeps the present scroll position,
    /// which suits refilling the same list after a change.
    /// </summary>
    private void StartList(bool resetScrollPosition, Action? back = null)
    {
        _leave = back ?? Close;
        _closeButton.Label = back is null ? CloseLabel : BackLabel;
        _debugListView.Clear(resetScrollPosition);
    }
}
