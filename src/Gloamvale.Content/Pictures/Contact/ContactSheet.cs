/*
 * Builds sprite objects from .kinemora files, plays them at chosen frames and paints them with
 * Skia. Create reads a template and hands it Load for its textures; Load keeps one texture and one
 * shader for each image. The private Draw turns an object's triangles into canvas calls. Save and
 * SaveWithHats lay out whole sheets, while FloorScene uses the public Draw overloads on a canvas
 * of its own. Whatever is drawn needs a texture from this instance's Load, or the shader lookup
 * throws.
 */
using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Sheets;
using Quarn;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Contact;

/// <summary>Plays finished sprites on a dark and on a light floor, so that people can judge them at a glance.</summary>
internal sealed class ContactSheet : IDisposable
{
    /// <summary>
    /// Pixels for one sprite unit: 40 units come out as 90 pixels, before any scaling of the
    /// canvas.
    /// </summary>
    private const float Scale = 2.25f;
    private const int CellWidth = 130;
    private const int CellHeight = 150;

    private static readonly SKColor Dark = new(0x45, 0x47, 0x5A);

    private readonly Dictionary<string, Texture> _textures = [];
    private readonly Dictionary<Texture, SKShader> _shaders = [];

    // Sprites are scene objects, and those need a world.
    public ContactSheet() => _ = new FrameLoop();

    public void Dispose()
    {
        foreach (var shader in _shaders.Values)
        {
            shader.Dispose();
        }
    }

    /// <summary>Eight moments of every clip; clips that face eight ways take one row for each moment instead. Large ones need a size below 1, or they overlap.</summary>
    public void Save(string asset, string place, Action<KinemoraRoot>? dress = null, float size = 1)
    {
        var root = Create(asset);
        dress?.Invoke(root);
        var cells = Moments(root.Clips).ToList();
        // Rounds up, so 10 cells give 17 / 8 = 2 rows.
        var rows = (cells.Count + 7) / 8;
        using var bitmap = new SKBitmap(CellWidth * 16, CellHeight * rows);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(Dark);
        using var light = new SKPaint { Color = new SKColor(0xC9, 0xBE, 0xA2) };
        canvas.DrawRect(CellWidth * 8, 0, CellWidth * 8, bitmap.Height, light);
        for (var i = 0; i < cells.Count; i++)
        {
            root.Play(new KinemoraRequest(cells[i].Clip, 1, cells[i].Frame));
            foreach (var half in (ReadOnlySpan<int>)[0, 8])
            {
                canvas.Save();
                // Every cell is drawn twice, on the dark half and eight columns further on the
                // light one. Cell 10 is column 2 of row 1: x is 325 and 1365, y is 150 + 90 = 240.
                // Scaling after this step keeps the sprite's origin in place.
                canvas.Translate((i % 8 + half + 0.5f) * CellWidth, i / 8 * CellHeight + CellHeight * 0.6f);
                canvas.Scale(size);
                Draw(canvas, root, Vector2.Zero);
                canvas.Restore();
            }
        }

        Write(bitmap, place);
        root.Object.Destroy();
    }

    /// <summary>A hero in eight directions under each hat, two hats to a row.</summary>
    public void SaveWithHats(string asset, string place, int[] hats)
    {
        var root = Create(asset);
        using var bitmap = new SKBitmap(CellWidth * 16, CellHeight * ((hats.Length + 1) / 2));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(Dark);
        // Counts hat and direction together: i / 8 picks the hat, i % 8 the direction. Step 19 is
        // the third hat in direction 3, at column 3 of the second row.
        for (var i = 0; i < hats.Length * 8; i++)
        {
            root.SetTexture(GearCells.HeadgearSlot, Load($"images/kinemora/equipment/headgear_{hats[i / 8]:D2}"));
            root.Play(new KinemoraRequest(root.FindClip($"walk_{i % 8}"), 1, 0));
            Draw(canvas, root, new Vector2((i % 16 + 0.5f) * CellWidth, (i / 16 + 0.7f) * CellHeight));
        }

        Write(bitmap, place);
        root.Object.Destroy();
    }

    private static void Write(SKBitmap bitmap, string place)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(place)!);
        using var output = File.Create(place);
        bitmap.Encode(output, SKEncodedImageFormat.Png, 100);
    }

    private static IEnumerable<(int Clip, int Frame)> Moments(IReadOnlyList<KinemoraClip> clips)
    {
        for (var clip = 0; clip < clips.Count; clip++)
        {
            var length = clips[clip].Length;
            // Only the first and eighth names are checked, so the six clips between them must be
            // the other directions in order. Three moments of eight directions fill three full
            // rows; a length of 40 gives frames 4, 12 and 20.
            if (clip + 7 < clips.Count && clips[clip].Name.EndsWith("_0") && clips[clip + 7].Name.EndsWith("_7"))
            {
                foreach (var share in (float[])[0.12f, 0.3f, 0.5f])
                {
                    for (var facing = 0; facing < 8; facing++)
                    {
                        yield return (clip + facing, (int)(length * share));
                    }
                }

                // The loop's own step adds the eighth, which lands on the first clip after the
                // group.
                clip += 7;
            }
            else
            {
                for (var moment = 0; moment < 8; moment++)
                {
                    // Multiplying before dividing keeps the steps even in whole numbers: a length
                    // of 20 gives 0, 2, 5, 7, 10, 12, 15, 17, and the end itself is not reached.
                    yield return (clip, length * moment / 8);
                }
            }
        }
    }

    public void Draw(SKCanvas canvas, Sprite sprite, Vector2 corner, float size)
    {
        using var paint = new SKPaint { Shader = _shaders[sprite.Texture] };
        canvas.Save();
        canvas.Translate(corner.X, corner.Y);
        // The width alone sets the scale, so an area 60 wide grows by 1.5 to fill 90, and its
        // height grows by the same factor. The rectangle is drawn at the area's own place in the
        // texture, because the shader is laid out in texture pixels; the translations bring it to
        // the corner.
        canvas.Scale(size / sprite.Area.Width);
        canvas.Translate(-sprite.Area.X, -sprite.Area.Y);
        canvas.DrawRect(sprite.Area.X, sprite.Area.Y, sprite.Area.Width, sprite.Area.Height, paint);
        canvas.Restore();
    }

    public void Draw(SKCanvas canvas, string asset, string? clip, Vector2 place)
    {
        var root = Create(asset);
        root.Play(new KinemoraRequest(clip is null ? -1 : root.FindClip(clip), 1, 8));
        Draw(canvas, root, place);
        root.Object.Destroy();
    }

    /// <summary>
    /// Calls itself for nested assets, so their textures pass through Load as well. The caller owns
    /// the object and destroys it after drawing.
    /// </summary>
    private KinemoraRoot Create(string asset)
    {
        using var file = File.OpenRead(Path.Combine(Folders.Products, asset + ".kinemora"));
        return KinemoraTemplate.Read(file).Build(asset, Load, name => Create(name).Object).GetComponent<KinemoraRoot>()!;
    }

    private void Draw(SKCanvas canvas, KinemoraRoot root, Vector2 place)
    {
        var list = new DrawList { View = new DrawView(new Rect(0, 0, 1, 1), new Rect(0, 0, 1, 1)) };
        foreach (var sprite in root.Object.GetComponentsInChildren<KinemoraRoot>())
        {
            sprite.Draw(list);
        }

        var vertices = list.Vertices.ToArray();
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var batch in list.Batches)
        {
            // Leaves before the texture is read, so an empty batch needs none.
            if (batch.IndexCount == 0)
            {
                continue;
            }

            var indices = list.Indices.Slice(batch.FirstIndex, batch.IndexCount).ToArray();
            var texture = batch.Texture!;
            paint.Shader = _shaders[texture];
            // Writes out one corner for each index, so no index list is passed. Y is subtracted
            // because sprites count upwards and the canvas downwards: a vertex at height 20 lands
            // 45 pixels above place. Uv is multiplied up to texture pixels for the shader. Only
            // the alpha of the vertex colour is kept, and Modulate multiplies the texture by it.
            using var triangles = SKVertices.CreateCopy(
                SKVertexMode.Triangles,
                [.. indices.Select(i => new SKPoint(place.X + vertices[i].Position.X * Scale, place.Y - vertices[i].Position.Y * Scale))],
                [.. indices.Select(i => new SKPoint(vertices[i].Uv.X * texture.Width, vertices[i].Uv.Y * texture.Height))],
                [.. indices.Select(i => new SKColor(255, 255, 255, (byte)(vertices[i].Color.A * 255)))]);
            canvas.DrawVertices(triangles, SKBlendMode.Modulate, paint);
        }
    }

    public Texture Load(string asset)
    {
        if (_textures.TryGetValue(asset, out var known))
        {
            return known;
        }

        using var bitmap = SKBitmap.Decode(Path.Combine(Folders.Products, asset + ".png"));
        var texture = new Texture(asset, bitmap.Width, bitmap.Height);
        using var image = SKImage.FromBitmap(bitmap);
        _textures[asset] = texture;
        // Decal leaves everything outside the image transparent instead of repeating its edge. The
        // shader holds its own reference to the image, so the image and bitmap can be closed on
        // return.
        _shaders[texture] = image.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return texture;
    }
}
