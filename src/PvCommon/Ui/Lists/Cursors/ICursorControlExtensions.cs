using Quarn;

namespace PvCommon.UI.Controls;

public static class ICursorControlExtensions
{
    public static void AddCursorX(this ICursorControl control, int step)
    {
        if (step != 0)
        {
            control.SetCursor(control.Cursor.AddCursorX(step));
        }
    }

    public static void AddCursorY(this ICursorControl control, int step)
    {
        if (step != 0)
        {
            control.SetCursor(control.Cursor.AddCursorY(step));
        }
    }

    /// <summary>Highlights the view under the cursor, or takes its highlight and any selection away.</summary>
    public static void ShowCursor(this ICursorControl control, bool shows)
    {
        World.Current.Events.Selected = null;
        if (control.GetSelectedQuarnObject() is { } view)
        {
            (shows ? view.GetComponentsInChildren<Selectable>().FirstOrDefault() : null)?.Select();
            control.Cursor.SetToggleContent(view, shows);
        }
    }

    /// <summary>Highlights and announces the view under the cursor, if it has one.</summary>
    public static void SetSelected(this ICursorControl control)
    {
        if (control.GetSelectedQuarnObject() is not { } view)
        {
            // The former view may show another element by now.
            control.Cursor.SetToggleContent(null, true);
            return;
        }

        if (control.ShowsCursor)
        {
            control.ShowCursor(true);
        }

        control.Cursor.SendCursorChangedEvent(view, control.Cursor.GetCursorIndex());
    }

    /// <summary>Keeps the engine from moving the selection too, which would make two steps of each key.</summary>
    internal static void LeaveMovesToCursor(this QuarnObject view)
    {
        foreach (var control in view.GetComponentsInChildren<Selectable>(includeInactive: true))
        {
            control.MovesSelection = false;
        }
    }
}
