using System.Collections;
using PvCommon.Inventories;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>The views of a list's elements, and those that wait for new elements.</summary>
/// <remarks>Views are found by the elements' own equality, so equal elements get in each other's way.</remarks>
public sealed class ItemViewHolder(Func<object, QuarnObject?> createView, Action<object, QuarnObject> onEnablingView)
{
    private readonly List<QuarnObject> _views = [];
    private readonly List<QuarnObject> _disableViews = [];
    private readonly Dictionary<object, QuarnObject> _enableViews = [];

    /// <summary>Shown and hidden ones, in the order of their creation.</summary>
    public IReadOnlyList<QuarnObject> Views => _views;

    public IReadOnlyList<QuarnObject> DisabledViews => _disableViews;

    public QuarnObject? GetViewByViewModel(object element) => _enableViews.GetValueOrDefault(element);

    /// <summary>Shows the element in a waiting view that fits, else in a new one.</summary>
    public QuarnObject? Enable(object element)
    {
        var view = FindDisabled(element.GetType());
        if (view is not null)
        {
            _disableViews.Remove(view);
        }
        else if ((view = createView(element)) is not null)
        {
            _views.Add(view);
        }
        else
        {
            return null;
        }

        _enableViews[element] = view;
        onEnablingView(element, view);
        view.Enable(element);
        return view;
    }

    public void Disable(object element)
    {
        if (GetViewByViewModel(element) is { } view)
        {
            Disable(element, view);
        }
    }

    /// <summary>Hides this very view, also while an equal element is shown in another.</summary>
    public void Disable(object element, QuarnObject view)
    {
        if (GetViewByViewModel(element) == view)
        {
            _enableViews.Remove(element);
        }

        _disableViews.Add(view);
        view.Disable();
    }

    /// <summary>Shows the element in the view of the one with the same id.</summary>
    public void Replace(IIdentifiable element)
    {
        foreach (var (former, view) in _enableViews)
        {
            if (former is IIdentifiable identifiable && identifiable.Id == element.Id)
            {
                _enableViews.Remove(former);
                _enableViews[element] = view;
                view.Enable(element);
                return;
            }
        }
    }

    /// <summary>Shows the elements of the list; those that were shown before keep their views untouched.</summary>
    public void ResetIfDataContextChanged(IList list)
    {
        var elements = list.OfType<object>().ToArray();
        foreach (var stale in _enableViews.Keys.Except(elements).ToArray())
        {
            Disable(stale);
        }

        foreach (var element in elements)
        {
            if (!_enableViews.ContainsKey(element))
            {
                Enable(element);
            }
        }
    }

    /// <summary>Hides all views.</summary>
    public void Clear()
    {
        _enableViews.Clear();
        _disableViews.Clear();
        _disableViews.AddRange(_views);
        foreach (var view in _views)
        {
            view.Disable();
        }
    }

    /// <summary>Destroys the hidden views.</summary>
    public void TrimExcess()
    {
        foreach (var view in _disableViews.ToArray())
        {
            _disableViews.Remove(view);
            _views.Remove(view);
            view.Destroy();
        }
    }

    private QuarnObject? FindDisabled(Type type) =>
        _disableViews.Find(view => view.Exists() && (GetDataContextType(view) ?? type) == type)
        ?? _disableViews.Find(view => view.Exists() && GetDataContextType(view)!.IsAssignableFrom(type));

    private static Type? GetDataContextType(QuarnObject view) =>
        (view.GetComponent<BindingTarget>() as IDataContextType)?.DataContextType;
}
