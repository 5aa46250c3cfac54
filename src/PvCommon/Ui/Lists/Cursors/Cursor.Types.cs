using Quarn;

namespace PvCommon.UI.Controls;

public sealed partial class Cursor
{
    /// <summary>The side at which a step left the filled cells.</summary>
    public enum RotateDirection
    {
        Up = 0,
        Down = 1,
        Left = 2,
        Right = 3,
    }

    public enum RotateType
    {
        Stop = 0,

        /// <summary>Goes to the other end of the same row or column.</summary>
        Roll = 1,
    }

    /// <summary>The column or row that a step asked for, and the last one that there is.</summary>
    public record struct OverflowStatus(RotateDirection Dir, int NewIndex, int MaxIndex);

    /// <summary>What the cursor does at the edges of each axis.</summary>
    public sealed class RotateControl
    {
        public RotateType RotateTypeX { get; set; }

        public RotateType RotateTypeY { get; set; }
    }

    public sealed class CursorChangedEventArgs(int index, QuarnObject quarnObject) : EventArgs
    {
        public int Index => index;

        public QuarnObject QuarnObject => quarnObject;
    }
}
