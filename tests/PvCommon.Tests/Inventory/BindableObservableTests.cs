/*
 * Checks that observers of bindable objects hear the changes of the object that is in place now,
 * and nothing from one that was replaced. Lamp is the source: its setter and Announce raise
 * property changes, which reach the tests directly, through a dictionary or through a data binder.
 * What is heard goes into _heard as text, so order and number are checked together.
 */
using System.ComponentModel;
using GeneratedCommon.Data;
using PvCommon.Inventories;
using PvCommon.Inventories.Bindings;
using PvCommon.Tests.Frame;

namespace PvCommon.Tests.Inventory;

public class BindableObservableTests
{
    private readonly List<string> _heard = [];

    [Fact]
    public void AValueIsFollowedByNameOrByItsArgumentObjectDespiteAFailingObserver()
    {
        using var reports = new UnhandledExceptions();
        var lamp = new Lamp();
        // This observer comes first and throws at all four announcements, which makes the four
        // reports. It is not invoked on subscribing, or there would be a fifth.
        lamp.AsObservable(_ => true, x => x.Oil).Subscribe(_ => throw new TimeoutException(), invokeImmediately: false);
        var byName = lamp.AsObservable(nameof(Lamp.Oil), x => x.Oil).Subscribe(x => _heard.Add($"name {x}"));
        lamp.AsObservable(Lamp.OilProperty, (x, sender) => (x.Oil, sender == x)).Subscribe(x => _heard.Add($"object {x}"));

        lamp.Oil = 1;
        lamp.Announce(nameof(Lamp.Oil));
        lamp.Announce("Wick");
        byName.Dispose();
        lamp.Oil = 2;

        // The first call on subscribing has no lamp as its sender, hence False. Announce uses
        // another argument object with the same name, so the observer by name hears 1 twice and
        // the one by object once.
        Assert.Equal(["name 0", "object (0, False)", "name 1", "object (1, True)", "name 1", "object (2, True)"], _heard);
        Assert.Equal(4, reports.Count);
    }

    [Fact]
    public void ADictionaryPassesOnTheChangesOfTheValuesThatItHolds()
    {
        using var reports = new UnhandledExceptions();
        var (lamps, old, lamp) = (new BindableDictionary<string, Lamp>(), new Lamp { Oil = 1 }, new Lamp { Oil = 2 });
        lamps.ItemChanged += (_, _) => throw new TimeoutException();
        // The lookup shows the moment of the call: at a removal the old lamp is still in the
        // dictionary.
        lamps.ItemChanged += (type, _) => _heard.Add($"{type} {lamps.GetValueOrDefault("hall")?.Oil}");
        lamps.PropertyChanged += (sender, _) => _heard.Add($"oil {((Lamp)sender!).Oil}");

        lamps.Add("hall", old);
        // Replacing a value is told as a removal and an addition, and the old lamp's later change
        // to 3 is not passed on.
        lamps["hall"] = lamp;
        (old.Oil, lamp.Oil) = (3, 4);
        Assert.Null(lamps.Remove("attic"));
        lamps.Clear();
        lamp.Oil = 5;

        Assert.Equal(["Add 1", "Remove 1", "Add 2", "oil 4", "Remove 4"], _heard);
        Assert.Equal(4, reports.Count);
    }

    [Fact]
    public void AContainerHearsOnlyTheObjectThatIsInTheInventoryNow()
    {
        var (lamps, old, lamp) = (new DictionaryInventory<Lamp>(synchronized: false), new Lamp(), new Lamp { Oil = 1 });
        lamps.Add(old);
        var binder = DataBinder.New(lamps, new InventoryViewHolder(), _ => null!, (x, name, _) => _heard.Add($"{name}{x.Oil}"));

        lamps.Update(lamp);
        (old.Oil, lamp.Oil) = (2, 3);
        binder.Dispose();
        lamp.Oil = 4;

        // The first two calls come without a property name, for the first lamp and its
        // replacement. The old lamp's 2 and the 4 after disposing stay unheard.
        Assert.Equal(["0", "1", "Oil3"], _heard);
    }

    private sealed class Lamp : BindablePropertyChangedSource, IIdentifiable
    {
        public static readonly PropertyChangedEventArgs OilProperty = new(nameof(Oil));

        /// <summary>
        /// All lamps share one identity, so Update replaces the lamp instead of adding a second.
        /// </summary>
        public Identity Id => new(1);

        public int Oil { get; set => SetProperty(ref field, value, OilProperty); }

        public void Announce(string name) => OnPropertyChanged(new(name));
    }
}
