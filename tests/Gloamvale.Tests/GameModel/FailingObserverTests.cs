using GeneratedCommon.ApplicationModel;
using InGame;
using Pelvane.Gloamvale;
using PvCommon;

namespace Gloamvale.Tests.Game;

public sealed class FailingObserverTests : IDisposable
{
    private readonly TestGame _game = new(
    [
        new GameSettingMaster[]
        {
            new GameSettingMasterDungeon { Id = 0 },
            new GameSettingMasterShop { Id = 9, TotalMedalUpperLimit = 20 },
        },
    ]);

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("medals")]
    [InlineData("bread")]
    [InlineData("tickets")]
    [InlineData("shop")]
    [InlineData("option")]
    [InlineData("value of a run")]
    public void AnObserverThatThrowsStaysAndStopsNobody(string stream)
    {
        var (game, value) = (_game.Model, new ReactiveProperty<int>(0));
        (Func<Action, IDisposable> Subscribe, Action Change) source = stream switch
        {
            "medals" => (game.ItemModel.Medal.Changed.Subscribe, () => game.ItemModel.AddMedal(1)),
            "bread" => (game.ItemModel.CanAcquisitionBreadChanged.Subscribe, () => game.Change(SyncDifference.Update(nameof(game.Repository.IsAcquiredBread), !game.ItemModel.IsAcquiredBread))),
            "tickets" => (game.ExpeditionModel.ExpeditionTicketChanged.Subscribe, () => game.ExpeditionModel.AddExpeditionTicket(1, null)),
            "shop" => (game.ShopModel.SellingItemChanged.Subscribe, game.ShopModel.UpdateLineup),
            "option" => (game.OptionModel.IsLeftHandedChanged.Subscribe, () => game.OptionModel.IsLeftHanded ^= true),
            _ => (value.Where(number => number > 0).Subscribe, () => value.Value++),
        };
        var (reports, heard) = (0, 0);
        using var handler = Application.Current.UnhandledException.Subscribe(() => reports++);
        using var failing = source.Subscribe(() => throw new InvalidOperationException("the view"));
        using var next = source.Subscribe(() => heard++);
        (reports, heard) = (0, 0);

        for (var i = 0; i < 5; i++)
        {
            source.Change();
            _game.Loop.Step();
        }

        Assert.Equal((5, 5), (reports, heard));
    }
}
