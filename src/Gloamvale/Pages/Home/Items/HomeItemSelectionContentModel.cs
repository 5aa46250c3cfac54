using System.ComponentModel;
using System.Reactive.Concurrency;
using System.Reactive.Linq;
using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Something in the bag or the storehouse.</summary>
public sealed partial class HomeItemSelectionContentModel(Item item, bool isEquipped) : BindableBase
{
    public Item Item => item;

    public bool IsEquipped => isEquipped;

    public int SellingPrice => item.SellingPrice;

    /// <summary>Whether it is ticked. The model keeps this, because views go to other rows while the list scrolls.</summary>
    [BindableProperty] public partial bool Selected { get; set; }

    /// <summary>Signals when the row is ticked, or no longer.</summary>
    public IObservable<Null?> ToggleChanged => Observable.FromEvent<PropertyChangedEventHandler, Null?>(
        static signal => (_, _) => signal(null), handler => PropertyChanged += handler, handler => PropertyChanged -= handler, Scheduler.Immediate);
}
