using System.Reactive.Disposables;
using PvCommon.Resource;
using PvCommon.Support.Quarn;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Where a view shows the template that its element names.</summary>
internal sealed class TemplateSlot
{
    private Task _loading = Task.CompletedTask;
    private QuarnObject? _copy;

    /// <summary>Shows a copy of a template until the value ends. A template that can't be loaded is reported and leaves a gap.</summary>
    public void Show(IResourceProvider? resources, string? path, QuarnObject parent, CompositeDisposable value, Action<QuarnObject>? shown = null)
    {
        _loading = ShowAsync();

        async Task ShowAsync()
        {
            try
            {
                if (path is null || resources?.LoadAsync<Template>(path) is not { } loading || await loading is not { } template || value.IsDisposed)
                {
                    return;
                }

                var copy = _copy = template.Create(parent);
                value.Add(Disposable.Create(copy.Destroy));
                shown?.Invoke(copy);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"'{path}' is missing in a story scene");
            }
        }
    }

    /// <summary>The view's own groups and those of the copy, once that is in place.</summary>
    public async Task<IEnumerable<ElementStateGroup>> GetStateGroupsAsync(IEnumerable<ElementStateGroup> ownGroups)
    {
        await _loading;
        return _copy.Exists() ? [.. ownGroups, .. _copy.GetComponentsInChildren<ElementStateGroup>()] : ownGroups;
    }
}
