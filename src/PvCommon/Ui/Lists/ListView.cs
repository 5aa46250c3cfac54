namespace PvCommon.UI.Controls;

/// <summary>The ordinary list.</summary>
public class ListView : Selector;
