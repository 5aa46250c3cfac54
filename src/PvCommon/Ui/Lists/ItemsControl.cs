using System.Collections;
using System.Collections.Specialized;
using System.Reactive.Subjects;
using PvCommon.Inventories;
using Quarn;
using SystemAsync;

namespace PvCommon.UI.Controls;

/// <summary>
/// Shows a view for each element of a list and follows the list's changes. Views whose elements have gone wait hidden for
/// new ones. Where a view stands among the others is up to derived controls and layouts.
/// </summary>
public class ItemsControl : CommonPanel, IContentFactory, IEditorContentFactory, IReusableView
{
    private readonly Subject<Null?> _itemsSourceChanged = new();
    private readonly PrefabFinder _prefabs;
    private QuarnObject? _itemsContainer;
    private IDisposable? _selection;

    public ItemsControl()
    {
        _prefabs = new PrefabFinder(this);
        ViewHolder = new ItemViewHolder(CreateViewInternal, InitializeToggle);
    }

    /// <summary>Where item views are created; without another one, on this object.</summary>
    public QuarnObject ItemsContainer
    {
        get => _itemsContainer ?? Object;
        set => _itemsContainer = value;
    }

    public Template? ContentPrefab { get; set; }

    public IReadOnlyList<Template> ContentPrefabs { get; set; } = [];

    public ItemRecyclingMode ItemRecyclingMode { get; init; }

    public CollectionResetMode CollectionResetMode { get; init; }

    public IList? ItemsSource { get; private set; }

    /// <summary>The source, if it remembers a selection.</summary>
    public ISelectableCollection? SelectableItemsSource => ItemsSource as ISelectableCollection;

    /// <summary>Signals after the views of another source were built, not after changes within one.</summary>
    public IObservable<Null?> ItemsSourceChanged => _itemsSourceChanged;

    /// <summary>All item views, hidden ones included.</summary>
    public IReadOnlyList<QuarnObject> Items => ViewHolder.Views;

    /// <summary>The list to show. Setting the same one again builds all views anew.</summary>
    public override object? DataContext
    {
        get => base.DataContext;
        set
        {
            var isSame = ReferenceEquals(value, DataContext);
            base.DataContext = value;
            if (isSame)
            {
                SetItemsSource((IList?)value);
            }
        }
    }

    protected internal ItemViewHolder ViewHolder { get; }

    private bool CanClearItems => ItemRecyclingMode switch
    {
        ItemRecyclingMode.Clear => true,
        ItemRecyclingMode.ClearWhenEmpty => ItemsSource is null or { Count: 0 },
        _ => false,
    };

    /// <summary>Adds a list to an object.</summary>
    public static ItemsControl AddComponent(
        QuarnObject target,
        QuarnObject itemsContainer,
        Template? itemPrefab,
        IReadOnlyList<Template> itemPrefabs,
        ItemRecyclingMode itemRecyclingMode) => target.AddComponent(new ItemsControl
        {
            ItemsContainer = itemsContainer,
            ContentPrefab = itemPrefab,
            ContentPrefabs = itemPrefabs,
            ItemRecyclingMode = itemRecyclingMode,
        });

    /// <summary>Makes new views from other templates from now on.</summary>
    public void ReplacePrefabs(Template? template, IReadOnlyList<Template> templates)
    {
        ContentPrefab = template;
        ContentPrefabs = templates;
    }

    public void AddPrefab(Template template) => _prefabs.Add(template);

    /// <summary>The view of the element at an index; null when there is none, or while a long list has it out of sight.</summary>
    public QuarnObject? GetCellView(int index) =>
        index >= 0 && index < ItemsSource?.Count && ItemsSource[index] is { } element ? ViewHolder.GetViewByViewModel(element) : null;

    /// <summary>Resets the item views that can be.</summary>
    public virtual void Reset()
    {
        foreach (var view in Items)
        {
            view.GetComponent<IReusableView>()?.Reset();
        }
    }

    protected override void SetData(object? data) => SetItemsSource((IList?)data);

    /// <summary>Builds the views of a new source.</summary>
    protected virtual void OnItemsChanged()
    {
        Rebuild();
        _itemsSourceChanged.OnNext();
    }

    protected virtual QuarnObject? CreateViewInternal(object element)
    {
        var template = _prefabs.Find(element)
            ?? throw new InvalidOperationException($"{this} has no template for {element.GetType().Name}: add one to ContentPrefabs.");
        var view = template.CreateView(ItemsContainer);
        OnViewCreated(view);
        return view;
    }

    protected virtual void OnViewCreated(QuarnObject view)
    {
    }

    /// <summary>Some elements came, went or were replaced; all of them have their views.</summary>
    protected virtual void OnItemsUpdated()
    {
    }

    protected virtual void OnItemAdded(object element) => ViewHolder.Enable(element);

    protected virtual void OnItemRemoved(object element) => ViewHolder.Disable(element);

    protected virtual void OnItemReplaced(IIdentifiable element) => ViewHolder.Replace(element);

    protected virtual void ClearItemViews() => ViewHolder.Clear();

    protected override void OnDestroyInternal()
    {
        DataContext = null;
        base.OnDestroyInternal();
    }

    private void SetItemsSource(IList? source)
    {
        if (ItemsSource is INotifyCollectionChanged former)
        {
            former.CollectionChanged -= OnCollectionChanged;
        }

        _selection?.Dispose();
        ItemsSource = source;
        OnItemsChanged();
        if (source is INotifyCollectionChanged changing)
        {
            changing.CollectionChanged += OnCollectionChanged;
        }

        _selection = SelectableItemsSource?.SelectionChanged.Subscribe(_ => ShowSelection());
        TrimExcess();
    }

    private void OnCollectionChanged(object? sender, NotifyCollectionChangedEventArgs e)
    {
        var source = ItemsSource;
        SynchronizationContext.PostIfNotCurrent(() =>
        {
            // Another source may have come before a change from another thread arrives here.
            if (source == ItemsSource)
            {
                Follow(e);
                TrimExcess();
            }
        });
    }

    private void Follow(NotifyCollectionChangedEventArgs e)
    {
        switch (e.Action)
        {
            case NotifyCollectionChangedAction.Add:
                ForEach<object>(e.NewItems, OnItemAdded);
                break;
            case NotifyCollectionChangedAction.Remove:
                ForEach<object>(e.OldItems, OnItemRemoved);
                break;
            case NotifyCollectionChangedAction.Replace when HasSameIdentities(e.OldItems, e.NewItems):
                ForEach<IIdentifiable>(e.NewItems, OnItemReplaced);
                break;
            case NotifyCollectionChangedAction.Reset when CollectionResetMode == CollectionResetMode.ResetIfDataContextChanged:
                ViewHolder.ResetIfDataContextChanged(ItemsSource!);
                OnItemsUpdated();
                break;
            default:
                Rebuild();
                break;
        }
    }

    private void Rebuild()
    {
        ClearItemViews();
        ForEach<object>(ItemsSource, OnItemAdded);
    }

    private void ForEach<T>(IList? elements, Action<T> change)
    {
        if (elements is not null)
        {
            foreach (var element in elements.OfType<T>())
            {
                change(element);
            }

            OnItemsUpdated();
        }
    }

    private static bool HasSameIdentities(IList? former, IList? current) =>
        former is not null
        && current is not null
        && former.Count == current.Count
        && former.Cast<object>().Zip(current.Cast<object>()).All(static pair =>
            pair is (IIdentifiable one, IIdentifiable other) && one.Id == other.Id);

    private void TrimExcess()
    {
        if (CanClearItems)
        {
            ViewHolder.TrimExcess();
        }
    }

    private void InitializeToggle(object element, QuarnObject view)
    {
        if (SelectableItemsSource is { } source && view.GetComponent<IToggleContent>() is { } toggle)
        {
            toggle.IsOn = ReferenceEquals(element, source.SelectedItem);
        }
    }

    /// <summary>Turns the selected element's toggle on before the former one's goes off, so that one always is on.</summary>
    private void ShowSelection()
    {
        var selected = SelectableItemsSource?.SelectedItem;
        var shown = Items.Select(static view => (Toggle: view.GetComponent<IToggleContent>(), Element: view.GetComponent<IBindingTarget>()?.DataContext))
            .Where(static item => item is { Toggle: not null, Element: not null })
            .ToLookup(item => ReferenceEquals(item.Element, selected), static item => item.Toggle!);
        foreach (var toggle in shown[true].Where(static toggle => !toggle.IsOn))
        {
            toggle.IsOn = true;
        }

        foreach (var toggle in shown[false].Where(static toggle => toggle.IsOn))
        {
            toggle.IsOn = false;
        }
    }
}
