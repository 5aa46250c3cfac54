/*
 * Builds the development menu from rows of small buttons, with a text about the program and a live
 * view of the gamepads on top. StartRow opens a row and keeps it in _row, and AddButton places its
 * button there, so a row has to be started before buttons are added. Nearly all buttons call
 * DebugInfoDialogModel, which does the work. Switches take their colour from the model, and Update
 * rewrites the gamepad text.
 */
namespace Pelvane.Gloamvale.Development;

/// <summary>The development menu of the whole program. That of a run is the workbench.</summary>
public sealed class DebugInfoDialog : DialogBase<DebugInfoDialogModel>, IDialogUser
{
    /// <summary>
    /// How many operations share a row; the switches and the currencies have rows of their own
    /// size.
    /// </summary>
    private const int Columns = 3;
    private const float Spacing = 10;

    private static readonly Color ButtonOnColor = new(0.5f, 1, 0, 0.862f);
    private static readonly Color ButtonOffColor = new(0.8f, 0.8f, 0.8f, 0.862f);

    private readonly QuarnObject _rows;
    private readonly Text _gamePadText;
    /// <summary>
    /// The row that AddButton fills. It is null until StartRow has run for the first time.
    /// </summary>
    private QuarnObject _row = null!;

    public DebugInfoDialog(DialogFrame frame)
    {
        frame.Title = "デバッグ設定";
        _rows = frame.Body.AddChild("Rows", new RectTransform(), new VerticalLayoutGroup { Spacing = Spacing }).Object;
        Show(() => Model.InfoText, _rows.AddChild("Description", new RectTransform(), new Text { FontSize = 18 }));

        var box = _rows.AddChild("Gamepad", new RectTransform(), new Panel { Color = Palette.Muted, LineWidth = 0, Radius = 8 }).Object;
        box.AddComponent(new VerticalLayoutGroup { Padding = new Edges(10, 10, 4, 4) });
        _gamePadText = box.AddChild("Text", new RectTransform(), new Text { FontSize = 16, Color = Palette.Outline });

        AddSwitches();
        AddCurrencies();
        AddOperations();

        var ends = frame.AddButtonRow();
        ends.Add("強制終了", null, () => OnExitBehaviour.Load(this.Dialogs.Game), ButtonLook.Red).Sound = null;
        ends.AddClose(Close, "閉じる");
    }

    /// <summary>
    /// Button states are polled, not announced, so the text is put together again at each update.
    /// </summary>
    protected override void Update()
    {
        base.Update();
        // RS is included, hence the + 1, and the numbers shown are the values of the enum. A
        // pressed button 0 reads BT0:ON in red. The query is lazy: the buttons are read when the
        // text is joined below.
        var buttons = Enumerable.Range(0, (int)GamePad.ButtonType.RS + 1).Select(static number =>
            GamePad.GetButton(new GamePad.MenuButton((GamePad.ButtonType)number))
                ? $"BT{number}:<color=#FF0000>ON</color> "
                : $"BT{number}:<color=#000000>OFF</color> ");

        // The system reports only gamepads that are attached, known and supported.
        var devices = Input.Gamepads.Select(static pad => $"{pad.Name}:{GamePad.AcceptsGamepads}:True:True:True, ");
        _gamePadText.Content = $"{string.Concat(buttons)}\n{string.Concat(devices)}";
    }

    private void AddSwitches()
    {
        StartRow();
        // The topmost switch also becomes the dialog's FirstSelected, so it has to be the first
        // one added for the selection to start at the top.
        FirstSelected = AddSwitch("Debug Button", () => Model.IsDebug, value => Model.IsDebug = value).UIButton;
        AddSwitch("FPS", () => Model.IsFps, value => Model.IsFps = value);
        AddSwitch("Memory", () => Model.IsMemoryUsage, value => Model.IsMemoryUsage = value);
        AddSwitch("Build Number", () => Model.IsBuildNumber, value => Model.IsBuildNumber = value);
        AddSwitch("Log", () => Model.ShowLog, value => Model.ShowLog = value);
    }

    private void AddCurrencies()
    {
        StartRow();
        foreach (var gold in (int[])[-1000, -100, 100, 1000, 10000])
        {
            // The format has one part for gains and one for losses, both with grouped digits:
            // 10000 reads +10,000G and -1000 reads -1,000G. Each button keeps its own amount.
            AddButton($"{gold:+#,0;-#,0}G", () => Model.AddGold(gold));
        }

        StartRow();
        AddButton("Ticket -1", () => Model.AddExpeditionTicket(-1));
        AddButton("Ticket +1", () => Model.AddExpeditionTicket(1));
        AddButton("Medal -1", () => Model.AddMedal(-1));
        AddButton("Medal +1", () => Model.AddMedal(1));
    }

    /// <summary>
    /// Operations wrapped in ThenClose close the menu when they are done; the others leave it open,
    /// so several can be used in a row. The order of the array is the order on the screen.
    /// </summary>
    private void AddOperations()
    {
        (string Label, Action Run)[] operations =
        [
            ("ドラマテスト", ThenClose(() => Open(this.Dialogs.CreateDebugDramaTest()))),
            ("Tipsテスト", ThenClose(() => Open(this.Dialogs.CreateDebugTipsTest()))),
            ("ダンジョン全開放", ThenClose(() => Model.UnlockAllDungeons())),
            ("キャラ2解放", ThenClose(() => Model.UnlockCharacter(2))),
            ("キャラ3解放", ThenClose(() => Model.UnlockCharacter(3))),
            ("キャラ4解放", ThenClose(() => Model.UnlockCharacter(4))),
            ("図鑑全解放", ThenClose(() => Model.UnlockAllEnemyAchievements(isUnlockCrystal: false))),
            ("図鑑全解放(クリスタル込)", ThenClose(() => Model.UnlockAllEnemyAchievements(isUnlockCrystal: true))),
            ("図鑑全閉鎖", ThenClose(() => Model.LockAllEnemyAchievements())),
            ("全テイム", ThenClose(() => Model.TameAllEnemies())),
            ("全テイム開放", ThenClose(() => Model.ReleaseAllEnemies())),
            ("トロフィー未獲得化", ThenClose(() => Model.ResetTrophy())),
            ("タイムアタック未達成化", ThenClose(() => Model.ResetTimeAttack())),
            ("プレゼント未受取化", ThenClose(() => Model.UnopenedAllGifts())),
            ("ダンジョン階層ボーナス\n未受取化", ThenClose(() => Model.UnopenedDungeonRewards())),
            ("ドラマ既読リセット", () => Model.ResetReadDramas()),
            ("Tips既読リセット", () => Model.ResetReadTips()),
            ("ランキングリセット", () => Model.ResetRanking()),
            ("オープニング再表示", () => Model.ResetOpening()),
            ("エンディング未読化", () => Model.ResetEndingUnread()),
            ("ゲーム設定削除", () => Model.ResetClientConfig()),
            ("遠征即完回数クリア", () => Model.ClearCompleteInstantlyLog()),
            ("広告視聴回数クリア", () => Model.ResetWatchedAd()),
        ];
        // Chunk leaves a shorter last row when the number doesn't divide evenly: 23 operations
        // give seven rows of three and one of two.
        foreach (var row in operations.Chunk(Columns))
        {
            StartRow();
            Array.ForEach(row, operation => AddButton(operation.Label, operation.Run));
        }

        // Both buttons end the program through the model, so neither is wrapped in ThenClose.
        StartRow();
        AddButton("セーブデータ削除", () => Model.DeleteSavedata(), ButtonLook.Red);
        AddButton("※全てのデータを削除し\n初期状態に戻す※", () => Model.ResetAll(), ButtonLook.Red);

        // Adding the delegates makes one that runs the operation first and Close second. If the
        // operation throws, Close isn't reached and the menu stays open.
        Action ThenClose(Action operation) => operation + Close;
    }

    /// <summary>
    /// Doesn't wait for the dialog it shows, so ThenClose can go on to close this menu at once.
    /// </summary>
    private void Open(object model) => FireAndForget(Group.ShowAsync(model));

    /// <summary>
    /// Buttons added from here on go into the new row; earlier rows stay as they are.
    /// </summary>
    private void StartRow() => _row = _rows.AddChild("Row", new RectTransform(), new HorizontalLayoutGroup { Spacing = Spacing }).Object;

    /// <summary>Smaller than the game's buttons, so that all fit on the screen.</summary>
    private CommonButton AddButton(string label, Action clicked, ButtonLook look = default)
    {
        var button = ButtonFrame.Add(_row, label, new CommonButton(), look);
        // The components set here and below have to be on the button that ButtonFrame.Add returns;
        // if one were missing, building the dialog would fail with a null reference.
        button.Object.GetComponent<LayoutElement>()!.Height = new LayoutSize(58);
        button.Object.GetComponent<HorizontalLayoutGroup>()!.Padding = new Edges(4, 4, 2, 2);
        button.Text!.FontSize = 18;
        button.Bind(null, clicked);
        return button;
    }

    /// <summary>
    /// The button holds no state of its own. A click asks isOn for the present state and sets the
    /// opposite, and the colour is left to the Show binding, so it follows the model and not the
    /// click.
    /// </summary>
    private CommonButton AddSwitch(string label, Func<bool> isOn, Action<bool> set)
    {
        var button = AddButton(label, () => set(!isOn()));
        button.Text!.Color = Palette.Outline;
        Show(isOn, on => button.Object.GetComponent<Panel>()!.Color = on ? ButtonOnColor : ButtonOffColor);
        return button;
    }
}
