using System.Collections;
using Quarn;

namespace TaskNavigation.Behaviours;

/// <summary>For development: replaces a page that was opened alone by the whole program, started at that page.</summary>
public sealed class DebugNavigateBehaviour : QuarnBehaviour
{
    /// <summary>Destroys the root, starts the group of that model in a new main scene, and then goes with its own object.</summary>
    public void StartNavigate(QuarnObject root, Type? viewModelType, int? pageStateId) => StartRoutine(Navigate(root, viewModelType, pageStateId));

    private IEnumerator Navigate(QuarnObject root, Type? viewModelType, int? pageStateId)
    {
        // The page must not start without its services, and whoever makes it isn't done with it before the frame ends.
        root.ActiveSelf = false;
        yield return null;

        var sceneName = root.Name;
        root.Destroy();
        yield return MainSceneBase.NavigateToMainIterator(sceneName, scene =>
        {
            var item = (viewModelType is null ? null : scene.GroupNavigator.FindItem(viewModelType))
                ?? throw new InvalidOperationException("ナビゲーターに登録されていないシーンから実行しようとしました");
            scene.GroupNavigator.Start(item, pageStateId, scene.CancelOnDestroy);
        });
        Object.Destroy();
    }
}
