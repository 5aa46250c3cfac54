/*
 * Carries the three numbers of table draws that FloorPlacer.Place takes, one per kind.
 */
namespace InGame.FloorBuilder;

internal readonly record struct PlaceCounts(int Enemies, int Items, int Traps);
