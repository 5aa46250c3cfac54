/*
 * Holds one floor item's cell, drawn position, discovery and visibility. The properties that a
 * view binds to report changes through SetProperty, each with its own shared event arguments.
 * Discovery and visibility are separate, because a blind player can find an item without seeing
 * it. Suspending keeps the cell and the discovery, but not Visible or IsChecked.
 */
using System.ComponentModel;
using System.Numerics;
using GeneratedCommon.Data;

namespace InGame;

/// <summary>An item that lies on the floor.</summary>
public sealed class FieldItemContentModel : BindableBase, IMapMark
{
    public static readonly PropertyChangedEventArgs ItemProperty = new(nameof(Item));
    public static readonly PropertyChangedEventArgs PositionProperty = new(nameof(Position));
    public static readonly PropertyChangedEventArgs IsDiscoveredProperty = new(nameof(IsDiscovered));
    public static readonly PropertyChangedEventArgs VisibleProperty = new(nameof(Visible));
    public static readonly PropertyChangedEventArgs SortingLayerNameProperty = new(nameof(SortingLayerName));

    private const string FloorLayer = "Item Base";
    private const string FrontLayer = "Front Base";

    private DungeonItem _item;
    private Vector3 _position;
    private bool _isDiscovered;
    private bool _visible;
    private string _sortingLayerName = FloorLayer;

    public FieldItemContentModel(DungeonItem item, Loc loc)
    {
        _item = item;
        // Set through the property, so that Position is filled in as well.
        Loc = loc;
    }

    public DungeonItem Item
    {
        get => _item;
        set => SetProperty(ref _item, value, ItemProperty);
    }

    public Loc Loc
    {
        get;
        // Moving the item to a cell also puts its drawn position there. Setting Position alone
        // leaves Loc as it was, so a flying item still belongs to its old cell.
        set
        {
            field = value;
            Position = value.ToPosition();
        }
    }

    public bool IsQuad => false;

    /// <summary>Where it is drawn, which leaves its cell while it flies.</summary>
    public Vector3 Position
    {
        get => _position;
        set => SetProperty(ref _position, value, PositionProperty);
    }

    public bool IsDiscovered
    {
        get => _isDiscovered;
        set => SetProperty(ref _isDiscovered, value, IsDiscoveredProperty);
    }

    public bool Visible
    {
        get => _visible;
        set => SetProperty(ref _visible, value, VisibleProperty);
    }

    public string SortingLayerName
    {
        get => _sortingLayerName;
        set => SetProperty(ref _sortingLayerName, value, SortingLayerNameProperty);
    }

    /// <summary>Whether the player has left it here on purpose.</summary>
    public bool IsChecked { get; set; }

    /// <summary>A blind player feels it, but sees it only with his sight back.</summary>
    public void OnDiscovered(bool isPlayerBlind)
    {
        IsDiscovered = true;
        // Only adds sight: an item already visible stays so when a blind player comes upon it. One
        // first found blind has IsDiscovered true and Visible false until ResetVisible.
        Visible |= !isPlayerBlind;
    }

    /// <summary>
    /// Both flags must go, or a later ResetVisible would show the item again.
    /// </summary>
    public void ResetDiscovered()
    {
        IsDiscovered = false;
        Visible = false;
    }

    /// <summary>
    /// Shows an item that was found blind, and hides one that is not discovered.
    /// </summary>
    public void ResetVisible() => Visible = IsDiscovered;

    public void Curse() => Item.SetCurse();

    public void BringToFront() => SortingLayerName = FrontLayer;

    public void ResetZOrder() => SortingLayerName = FloorLayer;

    public ItemInterruptionData ToInterruptionData() => Item.ToInterruptionData(Loc.Row, Loc.Col, IsDiscovered);
}
