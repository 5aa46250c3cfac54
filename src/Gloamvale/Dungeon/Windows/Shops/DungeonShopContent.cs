using System.Globalization;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Goods with a button for each price. It reports a click when the player has got them.</summary>
public sealed class DungeonShopContent : CommonView, IAudioConsumer, IDialogUser
{
    private const float IconSize = 84;

    private readonly CommonButton _medalButton;
    private readonly CommonButton _freeButton;

    private DungeonShopContent(QuarnObject card)
    {
        var top = card.AddChild("Top", new RectTransform(), new HorizontalLayoutGroup { Spacing = 20, ChildAlignment = Alignment.MiddleLeft, FillsAcross = false }).Object;
        var slot = top.AddChild("Slot", new RectTransform(), new Panel { Color = Palette.Ink, Radius = 10 }).Object;
        slot.AddComponent(new LayoutElement { Width = new LayoutSize(IconSize), Height = new LayoutSize(IconSize) });
        var icon = slot.AddChild("Icon", RectTransform.Fill(new Edges(8)), new Image { PreservesAspect = true });
        var texts = top.AddChild("Texts", new RectTransform(), new VerticalLayoutGroup()).Object;
        texts.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1) });
        var name = texts.AddChild("Name", new RectTransform(), new Text { IsBold = true, MostLines = 1 });
        var description = texts.AddChild("Description", new RectTransform(), new Text { FontSize = 24, Color = Palette.Muted, MostLines = 3, AvoidsStubs = true });

        var buttons = card.AddChild("Buttons", new RectTransform(), new HorizontalLayoutGroup { Spacing = 16 }).Object;
        _medalButton = ButtonFrame.Add(buttons, "", new CommonButton());
        _freeButton = ButtonFrame.Add(buttons, TermDefinition.ConfirmWatchMovieRewardDialog.Free, new CommonButton());

        Show(() => Model.Item.Item.ItemMaster!, master =>
        {
            icon.SetItemIcon(master);
            description.Content = master.Description;
        });
        Show(() => Model.Item.Item.GetDisplayName(), name);
        Show(() => Medals, medals =>
        {
            _medalButton.IsVisible = medals is not null;
            _medalButton.Label = string.Create(CultureInfo.InvariantCulture, $"{TermDefinition.Common.Medal}:{medals}");
        });
        Show(() => Model.Item.Prices.OfType<DungeonShopPriceFree>().Any(), isFree => _freeButton.IsVisible = isFree);
    }

    public static Template Template { get; } = Template.For(nameof(DungeonShopContent), static () =>
    {
        var card = new QuarnObject(nameof(DungeonShopContent), new RectTransform());
        card.AddComponent(new Panel { Color = Palette.Raised, LineColor = Palette.Line, Radius = 12 });
        card.AddComponent(new VerticalLayoutGroup { Padding = new Edges(16), Spacing = 16 });
        return card.AddComponent(new DungeonShopContent(card));
    });

    private DungeonShopContentModel Model => (DungeonShopContentModel)DataContext!;

    private int? Medals => Model.Item.Prices.OfType<DungeonShopPriceMedal>().FirstOrDefault()?.PriceMedal;

    protected override void StartInternal()
    {
        base.StartInternal();
        _medalButton.Click.Subscribe(_ => FireAndForget(PurchaseDialog.BuyMedalAsync(
            Model.ProductModel,
            new PriceMedal { Value = Medals!.Value },
            this.GetDialogGroup(),
            () => ObtainAsync(TermDefinition.ConfirmWatchMovieRewardDialog.ResultTextFormat))));
        _freeButton.Click.Subscribe(_ => FireAndForget(ObtainForFreeAsync()));
    }

    /// <summary>The player gets the goods whatever comes of the advertisement.</summary>
    private async Task ObtainForFreeAsync()
    {
        var excuse = string.Format(TermDefinition.DungeonShopDialog.SoldOutFormat, Model.Item.Item.GetDisplayName());
        await this.RequireDataBagValue<AdManager>().ShowMovieRewardAsync(AdManager.AdType.Meat, excuse, CancellationToken.None);
        await ObtainAsync(TermDefinition.DungeonShopDialog.GotItemFormat);
    }

    /// <summary>The goods are in the bag before the player reads of them: the game may end at any time.</summary>
    private async Task ObtainAsync(string messageFormat)
    {
        Model.Obtain(Model.Item.Item);
        this.Play(SoundEffects.EffectMoneyCheckOut);
        await this.GetDialogGroup().ShowAsync(string.Format(messageFormat, Model.Item.Item.GetDisplayName()));
        _Click.OnNext(this);
    }
}
