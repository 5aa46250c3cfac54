/*
 * Shows which way the player faces and which cells lie open before him. The first Show builds all
 * arrows and marks through Setup, and later calls only move them and switch them on or off. Hide
 * keeps them for the next Show, and Dispose destroys them.
 */
using System.Numerics;

namespace InGame;

/// <summary>An arrow beside the player while he turns on the spot, and marks on the open cells ahead.</summary>
public sealed class DirectionGuideView : IDisposable
{
    private const int Directions = 8;
    private const int Reach = 8;
    /// <summary>
    /// Just short of 1, the rearmost depth that sprites are given.
    /// </summary>
    private const float MarkZ = 0.9998f;

    private QuarnObject[] _arrows = [];
    private QuarnObject[] _marks = [];

    /// <summary>The clip of a direction's arrow.</summary>
    public static int GetArrowIndex(Dir dir) => SSCharacter.GetDirectionNo(dir, south: 0);

    public void Show(Vector3 position, Dir dir, Loc loc, Floor floor)
    {
        if (_arrows is [])
        {
            Setup();
        }

        for (var i = 0; i < Directions; i++)
        {
            // The index doubles as the direction, so this loop and Setup must count alike.
            var arrowDir = (Dir)i;
            var delta = arrowDir.Delta();
            _arrows[i].ActiveSelf = arrowDir == dir;
            // Rows grow southwards but the world's Y grows upwards, hence the minus. A diagonal
            // arrow is shifted by half a cell on both axes.
            _arrows[i].Transform.Position = position + new Vector3(delta.Col, -delta.Row, 0) * (Config.ActualMapChipSize / 2);
        }

        var isOpen = true;
        foreach (var mark in _marks)
        {
            loc = loc.Forward(dir);
            // Once false it stays false: a wall in the third cell leaves two marks lit, even if
            // the fourth cell is open.
            isOpen = isOpen && !floor.IsWallCell(loc);
            mark.ActiveSelf = isOpen;
            mark.Transform.Position = Utils.SubstituteZ(loc.ToPosition(), MarkZ);
        }
    }

    public void Hide()
    {
        foreach (var thing in _arrows.Concat(_marks))
        {
            thing.ActiveSelf = false;
        }
    }

    public void Dispose()
    {
        foreach (var thing in _arrows.Concat(_marks))
        {
            thing.Destroy();
        }
    }

    private static QuarnObject Create(string clip)
    {
        var cursor = Utils.CreateKinemoraQuarnObject(Global.KinemoraView, BundlePath.GetMapobjCursorTurn());
        var root = cursor.GetComponentInChildren<KinemoraRoot>()!;
        root.Play(new KinemoraRequest(root.FindClip(clip)));
        return cursor;
    }

    private void Setup()
    {
        _arrows = [.. Enumerable.Range(0, Directions).Select(dir => Create($"arrow_{GetArrowIndex((Dir)dir)}"))];
        _marks = [.. Enumerable.Range(0, Reach).Select(_ => Create("box"))];
    }
}
