using System.Collections.Specialized;
using System.Reactive.Disposables;
using Pelvane.Drama.ViewModels;
using Quarn;
using Panel = Pelvane.Drama.ViewModels.Panel;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Shows the elements of a panel, the highest <see cref="Element.ZIndex"/> in front.</summary>
public sealed class PanelView(QuarnObject view) : ElementView<Panel>(view)
{
    private readonly Dictionary<Element, (IElementView View, Binding Order)> _elementViews = [];

    /// <summary>Makes the views of the panel's elements. Another one makes them anew.</summary>
    public IElementViewFactory? ElementViewFactory
    {
        get;
        set
        {
            field = value;
            InitializeChildren();
        }
    }

    public void InitializeChildren()
    {
        Remove([.. _elementViews.Keys]);
        if (Element is { } panel)
        {
            Update(panel);
        }
    }

    internal PanelView Show(Panel panel, IElementViewFactory factory)
    {
        (ElementViewFactory, Element) = (factory, panel);
        return this;
    }

    protected override void OnElementChanged(Panel element, CompositeDisposable bindings)
    {
        base.OnElementChanged(element, bindings);
        NotifyCollectionChangedEventHandler update = (_, _) => Update(element);
        element.Children.CollectionChanged += update;
        bindings.Add(Disposable.Create(() =>
        {
            element.Children.CollectionChanged -= update;
            Remove([.. _elementViews.Keys]);
        }));
        Update(element);
    }

    private void Update(Panel panel)
    {
        Remove([.. _elementViews.Keys.Except(panel.Children)]);
        foreach (var child in panel.Children.Except(_elementViews.Keys).ToList())
        {
            if (ElementViewFactory?.CreateElementView(child, ElementRoot) is { } view)
            {
                _elementViews.Add(child, (view, new Binding(child, nameof(child.ZIndex), () => Sort(panel))));
            }
        }

        Sort(panel);
    }

    private void Remove(IReadOnlyList<Element> elements)
    {
        foreach (var element in elements)
        {
            _elementViews.Remove(element, out var entry);
            entry.Order.Dispose();
            entry.View.QuarnObject.Destroy();
        }
    }

    private void Sort(Panel panel)
    {
        foreach (var child in panel.Children.OrderBy(static child => child.ZIndex))
        {
            if (_elementViews.TryGetValue(child, out var entry))
            {
                entry.View.QuarnObject.Transform.SetAsLastSibling();
            }
        }
    }
}
