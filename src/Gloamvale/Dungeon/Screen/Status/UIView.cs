/*
 * Keeps the status strip in step with a run. Init subscribes to the player's and the dungeon's
 * values, and each change goes through a small method or lambda into a text, a gauge or a counter
 * of the key pad. ShowHp and ShowSatiety also set the two alert flags, which Update reads to blink
 * the texts on one shared timer. Call Init once for a view, after its parts are built, since a
 * second call would add a second set of subscriptions.
 */
using System.Globalization;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.Timer;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>What the player has to know at a glance: floor, level, hit points, hunger, gold and what the bag holds.</summary>
public sealed partial class UIView : CommonView
{
    private const float BlinkSeconds = 1.4f;
    private const int NoticeableHunger = 20;

    private static readonly Color Red = new(1, 0.39607844f, 0.39607844f);
    private static readonly Color HpAlertColor = new(1, 0, 0);

    private bool _isHpAlert;
    private bool _isSatietyAlert;
    /// <summary>
    /// Time since the last colour change, shared by both alerts. It only runs while one of them is
    /// on.
    /// </summary>
    private float _elapsedTime;
    private Dungeon? _dungeon;

    /// <summary>Shows a run until its page is left.</summary>
    public void Init(Dungeon dungeon, Player player, bool isReplaying, MainSystem sys)
    {
        var setting = sys.DungeonSettingMaster;
        _dungeon = dungeon;
        _menuIcon.Sprite =
            AssetBundleAssetLoader.Load<Sprite>(BundlePath.GetMenuIconCharacterImagePath(dungeon.CharacterMaster.ImageId));

        Keep(player.SatietyData.Subscribe(satiety => ShowSatiety(satiety, setting)));
        // Pairwise needs two values before it emits, so the satiety at the start of the run can't
        // set off a warning.
        Keep(player.SatietyData.Pairwise().Subscribe(change => WarnOfHunger(change.Previous, change.Current, sys)));
        Keep(player.Level.Subscribe(level => _level.Content = ToText(level)));
        Keep(player.ObserveExpGaugeChanged.Subscribe(share => _exp.Value = share));
        Keep(player.HpData.Subscribe(hp => ShowHp(hp, setting)));
        Keep(player.ObserveItemCountChanged.Subscribe(count => _keyPad.ItemCount.Show($"{count}/{player.ItemMaxCount}")));
        Keep(player.ObserveCrystalsCountChanged.Subscribe(count => _keyPad.CrystalCount.Show($"{count}/{player.CrystalMaxCount}")));
        // Fills in the count at once, with 0 for no arrows, instead of waiting for the first
        // change.
        UpdateArrowCount(player.EquippedArrow?.Value ?? 0);
        Keep(player.ObserveArrowCountChanged.Subscribe(UpdateArrowCount));
        Keep(player.Gold.Subscribe(ShowGold));
        Keep(dungeon.ObserveFloorNumberChanged.Subscribe(number => _floor.Content = ToText(number) + "F"));
        _boost.Object.ActiveSelf = player.IsBoosting;

        if (dungeon.IsTutorial)
        {
            // A new item count can start or cancel the guide, but a change of equipment can only
            // cancel it, once nothing carried fits an empty slot.
            Keep(player.ObserveItemCountChanged.Subscribe(_ => GuideToItems(CanEquipped(player), sys)));
            Keep(player.ObserveEquipmentChanged.Where(_ => !CanEquipped(player)).Subscribe(_ => GuideToItems(isNeeded: false, sys)));
        }

        _replay.ActiveSelf = isReplaying;
        _replayLabel.Content = TermDefinition.AdventureResultDetailDialog.Replay;
        _time.ActiveSelf = dungeon.IsTimeAttack && !isReplaying;
        if (_time.ActiveSelf)
        {
            // Starts only if the time is shown here. Hiding it later through ShowElapsedTime
            // doesn't end the updates.
            Keep(IntervalUpdater.Start(
                () => _timeValue.Content = (sys.ElapsedTime ?? TimeSpan.Zero).FormatDigital(), TimeSpan.FromSeconds(1)));
        }
    }

    /// <summary>Makes room while the map is enlarged.</summary>
    public void ShowElapsedTime(bool isEnabled)
    {
        // Does nothing before Init or outside a time attack.
        if (_dungeon is { IsTimeAttack: true })
        {
            _time.ActiveSelf = isEnabled;
        }
    }

    public void UpdateArrowCount(int count)
    {
        // Without arrows the whole counter goes, so "x0" is never seen.
        _keyPad.ArrowCount.Object.ActiveSelf = count > 0;
        _keyPad.ArrowCount.Show($"x{count}");
    }

    /// <summary>Whether the player carries something to wear where he wears nothing.</summary>
    public static bool CanEquipped(Player player)
    {
        // Each kind is checked against its own slot. With a spare shield, a worn shield, arrows in
        // the bag and none equipped, the arrows alone make the result true.
        if (Carries(ItemCategoryType.Weapon) && player.EquippedWeapon is null)
        {
            return true;
        }

        return Carries(ItemCategoryType.Shield) && player.EquippedShield is null
            || Carries(ItemCategoryType.Arrow) && player.EquippedArrow is null;

        bool Carries(ItemCategoryType type) => player.Items.Any(item => item.Type == type);
    }

    protected override void Update()
    {
        if (!_isHpAlert && !_isSatietyAlert)
        {
            return;
        }

        _elapsedTime += Time.DeltaTime;
        if (_elapsedTime < BlinkSeconds)
        {
            return;
        }

        // Subtracting keeps the remainder, so the rhythm doesn't drift: 1.45 seconds leave 0.05
        // for the next turn.
        _elapsedTime -= BlinkSeconds;
        // At zero hit points the text stays red, as ShowHp has left it.
        var isHpBlinking = _isHpAlert && _hp.Value > 0;
        // One text decides the next colour for both, so two alerts blink in step even if they
        // began at different times.
        var color = (isHpBlinking ? _hpValue : _satiety).Color == Red ? Color.White : Red;
        if (isHpBlinking)
        {
            _hpValue.Color = color;
        }

        if (_isSatietyAlert)
        {
            _satiety.Color = color;
        }
    }

    /// <summary>
    /// The invariant culture gives the same separators on every device, such as "12,345".
    /// </summary>
    private static string ToText(int number) => number.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>
    /// Speaks up only when satiety falls, and then on reaching exactly 20 or 0. Eating up to 20
    /// stays silent.
    /// </summary>
    private static void WarnOfHunger(SatietyData last, SatietyData now, MainSystem sys)
    {
        if (now.Satiety >= last.Satiety)
        {
            return;
        }

        if (now.Satiety == 0)
        {
            sys.Message(TermDefinition.DungeonPage.WarningHungry);
        }
        else if (now.Satiety == NoticeableHunger)
        {
            sys.Message(TermDefinition.DungeonPage.NoticeHungry);
            sys.Play(SoundEffects.PlayerHungry);
        }
    }

    private void Keep(IDisposable subscription) => Disposables.Add(subscription);

    private void ShowSatiety(SatietyData data, GameSettingMasterDungeon setting)
    {
        _satiety.Content = $"{data.Satiety}%";
        _satietyGauge.Value = (float)data.Satiety / data.MaxSatiety;
        // The threshold is a percentage of the maximum. With a maximum of 150 and a threshold of
        // 10 the alert starts at 15.
        _isSatietyAlert = data.Satiety * 100 <= data.MaxSatiety * setting.PlayerSatietyAlertThreshold;
        // Update no longer touches the text once the alert is over, so a blink caught on red has
        // to be undone here.
        if (!_isSatietyAlert)
        {
            _satiety.Color = Color.White;
        }
    }

    private void ShowGold(int gold) => _gold.Content = ToText(gold);

    private void ShowHp(HpData data, GameSettingMasterDungeon setting)
    {
        // A maximum of 0 would divide zero by zero, so at least 1 is used.
        _hp.Value = (float)data.Hp / Math.Max(1, data.MaxHp);
        _hpValue.Content = $"{ToText(data.Hp)}/{ToText(data.MaxHp)}";
        var isAlert = data.Hp * 100 <= data.MaxHp * setting.PlayerHpAlertThreshold;
        // Colours and timer change only when the alert starts or ends. Otherwise every hit taken
        // during an alert would restart the blinking.
        if (isAlert != _isHpAlert)
        {
            _hp.FillColor = isAlert ? HpAlertColor : Palette.Green;
            _hpValue.Color = isAlert ? Red : Color.White;
            _elapsedTime = 0;
        }

        // Death can come during the white half of a blink, and Update won't recolour the text at
        // zero.
        if (data.Hp == 0)
        {
            _hpValue.Color = Red;
        }

        // Stored last, because the comparison above needs the old state.
        _isHpAlert = isAlert;
    }

    private void GuideToItems(bool isNeeded, MainSystem sys)
    {
        if (isNeeded)
        {
            _keyPad.StartNavigationItemButton(sys.OptionModel.IsLeftHanded);
        }
        else
        {
            _keyPad.CancelNavigationItemButton();
        }
    }
}
