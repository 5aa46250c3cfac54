namespace PvCommon.UI.Controls;

public partial class ContentControl
{
    public enum ContentRecyclingMode
    {
        /// <summary>Every new data context gets a new view.</summary>
        Clear = 0,

        /// <summary>The view stays as long as its template fits.</summary>
        Recycle = 1,
    }
}
