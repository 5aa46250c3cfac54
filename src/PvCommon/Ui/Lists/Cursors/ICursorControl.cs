using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A list with a cursor. Its cells leave the direction keys to whoever steps the cursor.</summary>
public interface ICursorControl
{
    Cursor Cursor { get; }

    /// <summary>Whether the cell under the cursor is switched on and selected.</summary>
    bool ShowsCursor { get; set; }

    void SetCursor(IntVector position);

    void SetCursor(int index);

    void SetDataContext(object? data);

    void SetDataContext(object? data, IntVector position);

    /// <summary>The view under the cursor, if there is one.</summary>
    QuarnObject? GetSelectedQuarnObject();
}
