namespace PvCommon.UI.Controls;

public partial class VirtualizingVerticalListView
{
    /// <summary>The first and the last row in sight, and the first and the last one that had a view before.</summary>
    public readonly record struct VisibleIndexRange(int Min, int PrevMin, int Max, int PrevMax)
    {
        public const int InvalidIndex = -1;

        /// <summary>That of a list without any view.</summary>
        public static VisibleIndexRange InitialzingRange => new(InvalidIndex, InvalidIndex, InvalidIndex, InvalidIndex);

        public bool IsInitializing => Min == InvalidIndex && Max == InvalidIndex;

        public bool IsChange => Min != PrevMin || Max != PrevMax || IsInitializing;

        /// <summary>Whether none of the former rows is still in sight.</summary>
        public bool IsReset => PrevMax < Min || Max < PrevMin;

        /// <summary>Whether rows have come into sight above the former ones.</summary>
        public bool IsFront => Min < PrevMin;

        /// <summary>The first row of both ranges together.</summary>
        public int VisibleMin => Math.Min(Min, PrevMin);

        /// <summary>The last row of both ranges together.</summary>
        public int VisibleMax => Math.Max(Max, PrevMax);

        /// <summary>Despite its name, true for a row that lies outside both ranges.</summary>
        public bool IsVisible(int index) => index < VisibleMin || index > VisibleMax;

        /// <summary>Whether a row is in sight now.</summary>
        public bool Contains(int index) => Min <= index && index <= Max;
    }
}
