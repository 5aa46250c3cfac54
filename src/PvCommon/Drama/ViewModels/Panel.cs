/*
 * Groups child elements in an observable collection that reports additions and removals.
 */
using System.Collections.ObjectModel;

namespace Pelvane.Drama.ViewModels;

/// <summary>Holds other elements.</summary>
public sealed class Panel : Element
{
    public ObservableCollection<Element> Children { get; } = [];
}
