/*
 * Takes each data context through SetData, which picks a template by the object's type, drops a
 * view that can't stay, builds one if none is left and enables it with the object. Content and the
 * template it came from are set and cleared together, so a null Content makes the next object get
 * a new view.
 */
using System.Reactive.Disposables;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Shows its data context in a view made for that object's type, and passes that view's events on.</summary>
public partial class ContentControl : CommonView, IContentFactory, IEditorContentFactory
{
    private readonly SerialDisposable _contentEvents = new();
    private readonly PrefabFinder _prefabs;
    private Template? _currentPrefab;

    public ContentControl()
    {
        _prefabs = new PrefabFinder(this);
        Disposables.Add(_contentEvents);
    }

    /// <summary>Where views are created; without it, on this object.</summary>
    public QuarnObject? ContentContainer { get; init; }

    public Template? ContentPrefab { get; set; }

    /// <summary>
    /// Assign a new list to change it: PrefabFinder rebuilds its table only when the list itself is
    /// another one.
    /// </summary>
    public IReadOnlyList<Template> ContentPrefabs { get; set; } = [];

    public ContentRecyclingMode RecyclingMode { get; init; }

    public QuarnObject? Content { get; private set; }

    public void AddPrefab(Template template) => _prefabs.Add(template);

    protected override void SetData(object? data)
    {
        var template = data is null ? null : _prefabs.Find(data);
        // Null data finds no template, so even Recycle drops the view then.
        if (Content is not null && (RecyclingMode == ContentRecyclingMode.Clear || template != _currentPrefab))
        {
            ClearContent();
        }

        if (template is null)
        {
            return;
        }

        if (Content is null)
        {
            Content = CreateViewInternal(template);
            _currentPrefab = template;
            // A view without a CommonView is still shown, but passes no events on.
            if (Content.GetComponent<CommonView>() is { } view)
            {
                _contentEvents.Disposable = new ViewEventWrapper(view, _Click.OnNext, _Press.OnNext, _Hold.OnNext, _ShortClick.OnNext);
            }
        }

        Content.Enable(data);
    }

    protected virtual QuarnObject CreateViewInternal(Template template)
    {
        var view = template.CreateView(ContentContainer ?? Object);
        OnViewCreated(view);
        return view;
    }

    /// <summary>
    /// Runs before Content is set and before the view gets its data.
    /// </summary>
    protected virtual void OnViewCreated(QuarnObject view)
    {
    }

    private void ClearContent()
    {
        var content = Content;
        // Emptied first, so code that runs during the disabling finds no content.
        Content = null;
        _currentPrefab = null;
        _contentEvents.Disposable = null;
        content.Disable();
        content?.Destroy();
    }
}
