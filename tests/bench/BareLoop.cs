using Raylib_cs;
using Salon.Engine;
using Salon.Platform.Graphics;

namespace Salon.Bench;

/// Draws the same quads as a table's frame, one after another and nothing else, as a plain Raylib program does.
static class BareLoop
{
    const int Quads = 7;

    public static void Draw(DrawList list)
    {
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling();
        foreach (ref readonly var item in list.Items)
        {
            var texture = item.Solids?.OnGpu is SolidPicture picture
                ? picture.Texture
                : TextureUploads.IdOf(item.Texture ?? Engine.Texture.White);
            Rlgl.SetTexture(texture);
            Rlgl.Begin(Quads);
            foreach (ref readonly var vertex in item.Vertices.AsSpan(0, item.QuadCount * 4))
            {
                var (color, alpha) = (vertex.Color, vertex.Color >> 24);
                Rlgl.Color4ub(Multiplied(color, alpha), Multiplied(color >> 8, alpha), Multiplied(color >> 16, alpha), (byte)alpha);
                Rlgl.TexCoord2f(vertex.U, vertex.V);
                Rlgl.Vertex2f(vertex.X, vertex.Y);
            }
            Rlgl.End();
        }
        Rlgl.SetTexture(0);
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    static byte Multiplied(uint channel, uint alpha) => (byte)((channel & 255) * alpha / 255);
}
