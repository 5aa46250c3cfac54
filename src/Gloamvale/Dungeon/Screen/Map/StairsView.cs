namespace InGame;

/// <summary>The stairs' cell, which shows plain floor while the stairs are hidden.</summary>
/// <param name="stairs">Shows the stairs.</param>
/// <param name="floor">Shows what lies there without them.</param>
/// <param name="crystal">Stands on the way out of the last floor.</param>
public sealed class StairsView(QuarnObject stairs, QuarnObject floor, FieldStairs? crystal) : IDisposable
{
    public void SetVisibleState(MapModel.StairsVisibleState state)
    {
        var isVisible = state != MapModel.StairsVisibleState.IsHidden;
        stairs.ActiveSelf = isVisible;
        floor.ActiveSelf = !isVisible;
        crystal?.Visible = state == MapModel.StairsVisibleState.IsShowing;
    }

    public void Dispose() => crystal?.Dispose();
}
