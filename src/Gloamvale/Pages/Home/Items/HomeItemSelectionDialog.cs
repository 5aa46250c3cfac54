using GeneratedCommon.Common;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Common;
using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.HomeItemSelectionDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The bag and the storehouse. The player equips, sells and moves things here, one by one or all that are ticked.</summary>
public sealed partial class HomeItemSelectionDialog : DialogBase<HomeItemSelectionDialogModel>, IDialogUser, IAudioConsumer
{
    public const string TabLabelFormat = "{0}\n<size=24>({1})</size>";

    private const int HelpId = 2002;

    private readonly CommonToggle _selectAll;

    public HomeItemSelectionDialog(DialogFrame frame)
    {
        frame.Title = Terms.Title;
        var tabs = frame.AddTabs();
        AddTab(tabs, ItemStorageType.Baggage, Terms.BaggageTab, GamePad.DPadButtonType.Left, () => Model.BaggageItemCount);
        AddTab(tabs, ItemStorageType.Storehouse, Terms.StorehouseTab, GamePad.DPadButtonType.Right, () => Model.StorehouseItemCount);
        var header = frame.Body.AddLine("Header");
        _selectAll = AddSelectAll(header);
        AddTickKey(header);
        AddItems(frame);

        var ticked = frame.AddButtonRow();
        var sell = ticked.Add(TermDefinition.Common.Sell, GamePad.ButtonType.Y, () => FireAndForget(ConfirmSellAsync(Model.GetSelectedItems())));
        var move = ticked.Add("", GamePad.ButtonType.RB, () => FireAndForget(MoveItemAsync(Model.GetSelectedItemIds())));
        Show(() => Model.SelectedCount > 0, isAny => sell.Interactable = move.Interactable = isAny);
        Show(() => IsBaggage ? Terms.MoveToStorehouse : Terms.MoveToBaggage, label => move.Label = label);
        var others = frame.AddButtonRow();
        var sort = others.Add(Terms.Sort, GamePad.ButtonType.X, Sort);
        var extend = others.Add(TermDefinition.Common.ExpandCapacity, GamePad.ButtonType.LB, () => FireAndForget(ConfirmExtensionStorehouseAsync()));
        Show(() => !IsBaggage, isShown => extend.IsVisible = isShown);

        // Each has its key. Left and right stay free for the tabs, and a held key stays in the list.
        foreach (var button in (CommonButton[])[sell, move, sort, extend, others.AddClose(Close)])
        {
            button.UIButton.IsNavigable = false;
        }

        this.PlayHelpOnceOpen(HelpId);
    }

    private bool IsBaggage => Model.SelectionType == ItemStorageType.Baggage;

    private void AddTab(TabRow tabs, ItemStorageType type, string name, GamePad.DPadButtonType key, Func<Fraction<int>> count)
    {
        var tab = tabs.Add(name, key, () =>
        {
            if (Model.SelectionType != type)
            {
                Model.ChangeSelectionType(type);
                _selectAll.IsOn = false;
            }
        });
        Show(() => string.Format(TabLabelFormat, name, count().Format()), label => tab.Label = label);
        Show(() => Model.SelectionType == type, isShown => tab.IsOn |= isShown);
    }

    private CommonToggle AddSelectAll(QuarnObject header)
    {
        var area = header.AddWide("Select all", new HorizontalLayoutGroup
        {
            Padding = new Edges(16, 16, 4, 4),
            Spacing = 16,
            ChildAlignment = Alignment.MiddleLeft,
            FillsAcross = false,
        }).Object;
        var toggle = TickBox.AddTo(area);
        area.AddChild("Label", new RectTransform(), new Text { Content = Terms.AllSelect, MostLines = 1 });
        toggle.Sound = null;
        toggle.IsOnChanged.Subscribe(isOn =>
        {
            this.Play(SoundEffects.SystemSelect);
            Model.SetContentToggle(isOn);
        });
        return toggle;
    }

    /// <summary>Lets keys and gamepads tick the row that they are on, or all rows.</summary>
    private void AddTickKey(QuarnObject header)
    {
        const GamePad.ButtonType Key = GamePad.ButtonType.RT;
        var hint = header.AddLine("Tick", spacing: 10);
        hint.AddChild("Label", new RectTransform(), new Text { Content = Terms.Tick, FontSize = 26, Color = Palette.Muted, Wraps = false });
        GamePadController.ShowIcon(new GamePad.MenuButton(Key), hint, ignoreLayout: false);
        Loaded.Subscribe(_ => this.RequireDataBagValue<GamePadController>().ButtonDown(new GamePad.MenuButton(Key))!.Subscribe(_ => Tick()).AddTo(DataContextDisposables));

        void Tick()
        {
            var selected = Object.World.Events.Selected;
            var toggle = selected == _selectAll.Object
                ? _selectAll
                : selected?.GetComponentInParent<HomeItemSelectionContent>() is { DataContext: not null } row ? row.Toggle : null;
            if (toggle is not null && GamePadController.IsButtonClickable(_selectAll.UIToggle))
            {
                this.Play(toggle.Sound);
                toggle.IsOn = !toggle.IsOn;
            }
        }
    }

    private void AddItems(DialogFrame frame)
    {
        var list = frame.AddLongList(static row => new HomeItemSelectionContent(row));

        // As high as can be, so that the tabs stay where they are when the other one is fuller.
        list.ScrollView.Object.AddComponent(new LayoutElement { Height = new LayoutSize(Preferred: Screen.ReferenceSize.Y) });
        Show(() => Model.ContentModels, rows => list.View.DataContext = rows);
        Show(() => Model.ContentModels is [] ? TermDefinition.Common.NoItemsFoundMessage : "", list.Placeholder);
        list.View.ItemClicked.Subscribe<HomeItemSelectionContentModel>(row => FireAndForget(OperateAsync(row)));
    }
}
