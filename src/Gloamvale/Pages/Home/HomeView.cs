/*
 * Ties the controls to their flows and shows the model's values on them. SetBinding has to come
 * first, as it fills the ring of buttons that the cursor methods index into. A click, a key or a
 * press on the picture ends in Start, which notes the button as the cursor's place if it belongs
 * to the ring and runs the flow through RunAloneAsync. Subscriptions go into
 * DataContextDisposables and so end with the data context.
 */
using System.Numerics;
using GeneratedCommon.Common;
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The buttons around the village, and the marks on them.</summary>
public sealed partial class HomeView : HomeViewBase
{
    /// <summary>The buttons that the arrow keys go through, in the order in which they stand.</summary>
    private CommonButton[] _buttons = [];
    /// <summary>
    /// Has to stay a valid index into _buttons; 0 is the dungeon button.
    /// </summary>
    private int _cursorIndex;

    /// <summary>
    /// Looked up at each use, and throws while the ring is still empty.
    /// </summary>
    private CommonButton CurrentButton => _buttons[_cursorIndex];

    public override void SetBinding(HomePageModel model, CancellationToken ct)
    {
        var gamePad = this.RequireDataBagValue<GamePadController>();
        var trophy = model.HomeModel.IsAcquiredTrophy;
        // The lower row from left to right, then the round buttons from left to right. The
        // character, medal, boost and option buttons stay out, as each has a key of its own.
        _buttons = [_dungeonButton, _itemButton, _expeditionButton, _shopButton, _rankingButton, _fairyButton, _trophyButton, _ranchButton];
        _village.Build(model.HomeModel.IsDay);
        _character.CreateCharacter(model.LatestSelectedCharacterMaster, model.ItemModel);
        _characterImage.SetHeaderCharacterImage(model.LatestSelectedCharacterMaster.ImageId);

        Bind(_dungeonButton, () => ShowDungeonSelectionDialogAsync(model, ct));
        Bind(_itemButton, () => ShowItemSelectionDialogAsync(ItemStorageType.Baggage, null, ct));
        Bind(_expeditionButton, () => ShowExpeditionSelectionDialogAsync(model, ct));
        Bind(_shopButton, () => ShowShopDialogAsync(model, ct));
        Bind(_rankingButton, () => ShowMemoriesDialogAsync(model, ct));
        Bind(_fairyButton, () => ShowAcquiredBreadDialogAsync(model, ct));
        Bind(_trophyButton, async () =>
        {
            await ShowTrophyAsync(model, ct);
            // Seeing the scene can change whether credits are left to see without any change to
            // the trophy, so the subscription below wouldn't refresh the badge.
            ShowTrophy();

            // The key that turned the last page would begin the scene again.
            _cursorIndex = 0;
        });
        Bind(_ranchButton, GoToRanchAsync);
        Bind(_character.CharacterButton, () => ChangeCharacterAsync(model, ct));
        BindWithKey(_characterChangeButton, GamePad.ButtonType.Y, () => ChangeCharacterAsync(model, ct));
        BindWithKey(_medalButton, GamePad.ButtonType.X, () => ShowMedalDialogAsync(model, ct));
        BindWithKey(_boostButton, GamePad.ButtonType.RB, () => BoostAsync(model));
        BindWithKey(_optionButton, GamePad.ButtonType.Start, ShowOptionMenuDialogAsync);
        BindCursor(gamePad);

        // The subscription reports changes, so the state at the start is shown by hand.
        ShowTrophy();
        trophy.Changed.Subscribe(_ => ShowTrophy()).AddTo(DataContextDisposables);

        void ShowTrophy()
        {
            // A locked trophy stays in the ring, but both cursor methods pass over buttons that
            // aren't interactable.
            _trophyButton.SetInteractable(trophy.Item is true);
            _trophyLock.ActiveSelf = trophy.Item is not true;
            _trophyBadgeGroup.Alpha = trophy.Item is true && HasCreditsToSee(model) ? 1 : 0;
        }

        void Bind(CommonButton button, Func<Task> flow) => button.Click.Subscribe(_ => Start(button, flow)).AddTo(DataContextDisposables);

        void BindWithKey(CommonButton button, GamePad.ButtonType key, Func<Task> flow) =>
            gamePad.BindSmall(key, button, DataContextDisposables, () => Start(button, flow));
    }

    public override void SetIsNewSellingItem(bool value) => _shopBadgeGroup.Alpha = value ? 1 : 0;

    public override void SetIsNewRegisteredEnemy(bool value) => _ranchBadgeGroup.Alpha = value ? 1 : 0;

    public override void SetIsNewDungeonItem(bool value) => _dungeonBadgeGroup.Alpha = value ? 1 : 0;

    public override void SetHasFreeMedals(bool value) => _medalBadgeGroup.Alpha = value ? 1 : 0;

    public override void SetGold(int value) => _goldValueText.Content = TermExtensions.FormatGold(value);

    public override void SetMedal(int value) => _medalValueText.Content = value.ToSeparateString();

    public override void SetRemainingTime(TimeSpan? value)
    {
        // Null hides the tag and leaves its old text, which is replaced before the tag shows
        // again. Exactly zero is still formatted as a time; one tick less reads as finished.
        _expeditionTimeGroup.ActiveSelf = value is not null;
        if (value is { } time)
        {
            _expeditionTimeText.Content = time < TimeSpan.Zero ? TermDefinition.HomePage.ExpeditionStatusFinished : time.Format();
        }
    }

    public override void SetCanAcquisitionBread(bool value)
    {
        _fairyBreadIconImage.Color = value ? Color.White : Color.Clear;
        _fairyTipsIconImage.Color = value ? Color.Clear : Color.White;
    }

    public override void SetIsBoosting(bool value)
    {
        _boostShine.Object.ActiveSelf = value;
        _boostButton.Object.GetComponent<Panel>()!.LineColor = value ? Palette.Gold : Palette.Line;
    }

    protected override void OnInitialized(CancellationToken ct) => this.Play(Musics.BgmHome);

    protected override void LateUpdate() => _character.UpdateCharacter();

    protected override void SetCursor() => CurrentButton.UIButton.Select();

    /// <summary>
    /// IndexOf gives -1 for a button outside the ring, such as the medals, and then the cursor
    /// stays where it was. Otherwise the arrows go on from the button just pressed, even if it was
    /// pressed by pointer.
    /// </summary>
    private void Start(CommonButton pressed, Func<Task> flow)
    {
        if (Array.IndexOf(_buttons, pressed) is >= 0 and var index)
        {
            _cursorIndex = index;
        }

        RunAloneAsync(flow).FireAndForget();
    }

    private void BindCursor(GamePadController gamePad)
    {
        Bind(new GamePad.DPadButton(GamePad.DPadButtonType.Up), () => MoveCursor(1));
        Bind(new GamePad.DPadButton(GamePad.DPadButtonType.Right), () => AddCursor(1));
        Bind(new GamePad.DPadButton(GamePad.DPadButtonType.Down), () => MoveCursor(-1));
        Bind(new GamePad.DPadButton(GamePad.DPadButtonType.Left), () => AddCursor(-1));
        Bind(new GamePad.MenuButton(GamePad.ButtonType.A), () => CurrentButton.UIButton.OnSubmit());

        // The current button is passed as a lambda, so it is looked up when needed and not fixed
        // at the moment of binding.
        void Bind(GamePad.ButtonBase button, Action pressed) =>
            gamePad.ButtonDown(button, () => CurrentButton.UIButton, pressed).AddTo(DataContextDisposables);
    }

    /// <summary>Goes to the nearest button of the row above or below. Where there is none, the ring goes on.</summary>
    private void MoveCursor(int up)
    {
        // How much higher or lower a button's centre must be to count as another row; smaller
        // differences are taken as the same row.
        const float LeastDistance = 200;
        var from = GetPlace(CurrentButton);
        // The sign of up turns the comparison round: from a height of 300 to one of 50 with up =
        // -1 gives -250 * -1 = 250, which is enough.
        var row = _buttons.Where(button => button.Interactable && (GetPlace(button).Y - from.Y) * up > LeastDistance);
        if (row.MinBy(button => MathF.Abs(GetPlace(button).X - from.X)) is not { } nearest)
        {
            // MinBy gives null for an empty row. Up then steps forward through the ring and Down
            // steps back, so on the lower row Down acts like Left.
            AddCursor(up);
            return;
        }

        _cursorIndex = Array.IndexOf(_buttons, nearest);
        SetCursor();

        static Vector2 GetPlace(CommonButton button) => button.RectTransform.WorldBounds.Center;
    }

    private void AddCursor(int step)
    {
        // Passes over locked buttons. At least one button of the ring must be interactable, or the
        // loop wouldn't end.
        do
        {
            // Adding the length keeps the remainder from going negative: with 8 buttons, a step of
            // -1 from 0 gives 7.
            _cursorIndex = (_cursorIndex + step + _buttons.Length) % _buttons.Length;
        }
        while (!CurrentButton.Interactable);

        SetCursor();
    }

    private async Task ChangeCharacterAsync(HomePageModel model, CancellationToken ct)
    {
        // Noted before the window opens, because hats can be changed in it even when the choice of
        // character is then cancelled.
        var (characterId, headgearId) = (model.LatestSelectedCharacterMaster.Id, model.LatestEquippedHeadgearId);
        if (await CharacterSelectionAsync(null, characterId, ct) is { } chosenId && chosenId != characterId)
        {
            model.SetLatestSelectedCharacter(chosenId);
            _characterImage.SetHeaderCharacterImage(model.LatestSelectedCharacterMaster.ImageId);
        }
        else if (model.LatestEquippedHeadgearId == headgearId)
        {
            // Same character and same hat, so there is nothing to redraw. With a new hat alone,
            // the figure is still rebuilt below.
            return;
        }

        _character.ChangeCharacter(model.LatestSelectedCharacterMaster);
    }

    private async Task BoostAsync(HomePageModel model)
    {
        // Decided once, before the question, so that the question, the change and the message
        // agree even if the state changes meanwhile.
        var turnsOn = !model.IsBoosting;
        if (await (turnsOn ? ShowAsync<bool>(this.Dialogs.CreateExpBoost()) : AskAsync(TermDefinition.HomeView.ConfirmRemoveBoost)))
        {
            model.HomeModel.SetBoost(turnsOn);
            await TellAsync(turnsOn ? TermDefinition.HomeView.BoostStart : TermDefinition.HomeView.BoostEnd);
        }
    }
}
